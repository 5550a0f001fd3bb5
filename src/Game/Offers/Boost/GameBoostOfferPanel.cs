using Zorvel.Data;
using Zorvel.Shop.Store;

namespace Zorvel.Offers.Boost;

/// <summary>The popup that sells the boost.</summary>
public sealed class GameBoostOfferPanel : OfferPanel
{
    [Inject] private readonly GameBoostService _boost = null!;

    protected override ShopData Product => _boost.GetShopData()!;

    protected override string Placement => PurchaseConst.GAME_BOOST_POPUP;

    protected override bool IsForcedOpened => !IsOpenedByPlayer;

    protected override bool StopsTheGame => true;

    protected override bool HoldsCloseButtonBack => false;

    protected override bool HasRewards => false;

    protected override void Fill(ShopData product) => Controls.Price.Show(product);
}
