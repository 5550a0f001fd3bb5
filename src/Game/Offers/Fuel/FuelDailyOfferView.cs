/*
 * Feeds the shared offer card from the fuel offer service: OpenIfDue may start a new window, Data
 * reads the product of the running one, and Fill writes its rewards, price and remaining time into
 * the card.
 */
using Zorvel.Data;

namespace Zorvel.Offers.Fuel;

/// <summary>The card of the fuel offer, in the kit and in the shop.</summary>
public sealed class FuelDailyOfferView : BaseOfferView
{
    [Inject] private readonly IFuelOfferService _service = null!;

    public required CurrencyTiles Tiles { get; init; }

    public override ShopData? Data => _service.Product;

    public override PlaceType PlaceType => PlaceType.None;

    protected override void OpenIfDue() => _service.TryActivateTimer();

    protected override void Fill(ShopData product)
    {
        Tiles.Show(_service.RewardsOf(product).CurrencyRewards.Select(static reward => (reward.CurrencyType, reward.Count)));
        Controls.Price.Show(product);
        Controls.Countdown.Follow(_service.GetLeftTime);
    }
}
