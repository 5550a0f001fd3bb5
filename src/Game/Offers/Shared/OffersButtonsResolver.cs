namespace Zorvel.Offers;

/// <summary>Gives the two places of the home screen to the foremost offers that run. The other buttons sleep.</summary>
public sealed class OffersButtonsResolver : UiComponent
{
    private const float CheckPause = 0.25f;

    /// <summary>The foremost first.</summary>
    public required BaseOfferButton[] Buttons { get; init; }

    public required RectNode[] Places { get; init; }

    protected override void OnEnable() => StartRoutine(Watch());

    private IEnumerator<Pause> Watch()
    {
        while (true)
        {
            Resolve();
            yield return Pause.Seconds(CheckPause);
        }
    }

    private void Resolve()
    {
        var taken = 0;
        foreach (var button in Buttons)
        {
            if (taken < Places.Length && button.CanBeActive)
                Put(button, Places[taken++]);
            else
                button.Node.SetActive(false);
        }
    }

    private static void Put(BaseOfferButton button, RectNode place)
    {
        if (button.Node.ActiveSelf && button.Node.Parent == place)
            return;
        place.Add(button.Node);
        button.Rect.Pinned(Anchor.Middle);
        button.Node.SetActive(true);
        button.HideImmediately();
        button.Show();
    }
}
