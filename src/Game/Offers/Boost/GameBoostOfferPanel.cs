using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Shop.Store;
using Zorvel.Ui.Tutorials;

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

/// <summary>The card of the boost, for a player who has met it and does not hold it.</summary>
public sealed class GameBoostOfferView : BaseOfferView
{
    [Inject] private readonly GameBoostService _boost = null!;
    [Inject] private readonly TutorialService _tutorials = null!;

    public override ShopData? Data =>
        !_boost.IsOfferActive() && _tutorials.IsGameBoostTutorialCompleted && _boost.CanShowOffer() ? _boost.GetShopData() : null;

    protected override void Fill(ShopData product) => Controls.Price.Show(product);
}

/// <summary>Opens the popup that sells the boost.</summary>
public sealed class GameBoostPanelController(GameBoostService boost, OfferPopups popups)
{
    /// <param name="isForceOpened">Whether it comes by itself.</param>
    public void CreateOfferPanel(bool isForceOpened)
    {
        if (!boost.IsOfferActive() && boost.GetShopData() != null)
            popups.Show<GameBoostOfferPanel>(PanelName.GameBoostOfferPanel, byPlayer: !isForceOpened, _ => boost.MarkPopupShown()).Forget();
    }
}
