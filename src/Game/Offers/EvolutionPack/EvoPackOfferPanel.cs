using Zorvel.Data;
using Zorvel.Shop.Store;

namespace Zorvel.Offers.EvolutionPack;

/// <summary>The popup of the evolution pack. It goes with the offer.</summary>
public sealed class EvoPackOfferPanel : OfferPanel
{
    [Inject] private readonly EvoPackService _pack = null!;

    public required EvoPackContents Contents { get; init; }

    protected override ShopData Product => _pack.GetCurrentData().currentTargetShopData!;

    protected override string Placement => PurchaseConst.EVOLUTION_PACK_POPUP;

    protected override bool IsForcedOpened => IsOpenedByPlayer;

    protected override void Fill(ShopData product)
    {
        _pack.OnExpired += Close;
        Contents.Show(product);
    }

    protected override void OnDestroy()
    {
        _pack.OnExpired -= Close;
        base.OnDestroy();
    }
}
