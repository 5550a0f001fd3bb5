/*
 * Seats the buttons anew when enabled and whenever OfferChanges reports a change. Resolve walks
 * Buttons in order and Put seats each winner, so a button's place depends on how many before it
 * can be active.
 */
namespace Zorvel.Offers;

/// <summary>Gives the two places of the home screen to the foremost offers that run. The other buttons sleep.</summary>
public sealed class OffersButtonsResolver : UiComponent
{
    [Inject] private readonly OfferChanges _changes = null!;

    /// <summary>The foremost first.</summary>
    public required BaseOfferButton[] Buttons { get; init; }

    public required RectNode[] Places { get; init; }

    protected override void OnEnable()
    {
        _changes.OnChanged += Resolve;
        Resolve();
    }

    protected override void OnDisable() => _changes.OnChanged -= Resolve;

    private void Resolve()
    {
        var taken = 0;
        foreach (var button in Buttons)
        {
            // The index moves on only when a place is given: if just the first and third buttons
            // can be active, they get Places[0] and Places[1].
            if (taken < Places.Length && button.CanBeActive)
                Put(button, Places[taken++]);
            else
                button.Node.SetActive(false);
        }
    }

    private static void Put(BaseOfferButton button, RectNode place)
    {
        // Already seated here, it is left alone, or each change would replay its entrance.
        if (button.Node.ActiveSelf && button.Node.Parent == place)
            return;
        place.Add(button.Node);
        button.Rect.Pinned(Anchor.Middle);
        button.Node.SetActive(true);
        button.HideImmediately();
        button.Show();
    }
}
