using Zorvel.Data;
using Zorvel.Shop.Store;

namespace Zorvel.Offers.StarterPack;

/// <summary>The popup of the starter pack.</summary>
public sealed class StarterPackOfferPanel : OfferPanel
{
    [Inject] private readonly StarterPackService _service = null!;
    [Inject] private readonly StarterPackConfig _pack = null!;

    public required StarterPackGoods Goods { get; init; }

    protected override ShopData Product => _service.Product!;

    protected override string Placement => PurchaseConst.STARTER_PACK_POPUP;

    protected override bool IsForcedOpened => IsOpenedByPlayer;

    protected override void Fill(ShopData product)
    {
        Goods.Show(_pack);
        Controls.Price.Show(product, StarterPackGoods.Worth);
        Controls.Countdown.Follow(_service.GetLeftTime);
    }
}
