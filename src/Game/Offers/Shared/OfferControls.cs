using Zorvel.Framework.Ui;

namespace Zorvel.Offers;

/// <summary>What the popup and the card of every offer have.</summary>
/// <param name="Sold">A stamp that begins whenever its node wakes.</param>
public sealed record OfferControls(BaseButton BuyButton, PriceTag Price, Countdown Countdown, ClipPlayer Sold)
{
    /// <summary>Shows that the player has bought it, also while the game stands still.</summary>
    public async Task Stamp()
    {
        Sold.Node.SetActive(true);
        await Sold.World.Waits.RealSeconds(Sold.Length, Sold.DestroyToken);
        Sold.Node.SetActive(false);
    }
}
