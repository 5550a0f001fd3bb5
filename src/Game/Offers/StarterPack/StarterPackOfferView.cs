/*
 * Fills the starter pack's card with its goods, price and countdown.
 */
using Zorvel.Data;

namespace Zorvel.Offers.StarterPack;

/// <summary>The card of the starter pack.</summary>
public sealed class StarterPackOfferView : BaseOfferView
{
    [Inject] private readonly StarterPackService _service = null!;
    [Inject] private readonly StarterPackConfig _pack = null!;

    public required StarterPackGoods Goods { get; init; }

    /// <summary>
    /// Null before the timer starts, once it runs out and after the purchase, as CanShow tests all
    /// three.
    /// </summary>
    public override ShopData? Data => _service.CanShow() ? _service.Product : null;

    protected override void Fill(ShopData product)
    {
        Goods.Show(_pack);
        Controls.Price.Show(product, StarterPackGoods.Worth);
        Controls.Countdown.Follow(_service.GetLeftTime);
    }
}
