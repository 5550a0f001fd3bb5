namespace Zorvel.Offers;

/// <summary>The popup of an offer with one product. It closes when that is bought, and stays open when the purchase fails.</summary>
public abstract class OfferPanel : OfferWindow
{
    public required OfferControls Controls { get; init; }

    /// <returns>Whether it was bought.</returns>
    protected abstract Task<bool> Buy();

    protected override void OnAwake()
    {
        base.OnAwake();
        Controls.BuyButton.OnClicked += () => BuyAndClose().Forget();
    }

    private async Task BuyAndClose()
    {
        if (await Buy())
            Close();
    }
}
