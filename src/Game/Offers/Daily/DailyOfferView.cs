using Zorvel.Data;

namespace Zorvel.Offers.Daily;

/// <summary>The card of the daily offer. Its chest grows finer up the ladder.</summary>
public sealed class DailyOfferView : BaseOfferView
{
    /// <summary>How many times its price the offer is said to be worth.</summary>
    public const float Worth = 2;

    [Inject] private readonly DailyOfferService _service = null!;

    public required PrizeTile Chips { get; init; }

    public required PrizeTile Gears { get; init; }

    /// <summary>Three, the plainest first.</summary>
    public required Node[] Chests { get; init; }

    public override ShopData? Data => _service.CanShowOffer() ? _service.GetShopData() : null;

    protected override void Fill(ShopData product)
    {
        Controls.Price.Show(product, Worth);
        Chips.Show(_service.CurrentReward.ChipsCount);
        Gears.Show(_service.CurrentReward.Gears);
        var chest = Chests[_service.CurrentStep switch { 0 => 0, 1 or 2 => 1, _ => 2 }];
        foreach (var each in Chests)
            each.SetActive(each == chest);
    }
}
