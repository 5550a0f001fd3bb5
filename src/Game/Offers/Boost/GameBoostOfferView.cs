using Zorvel.Data;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Offers.Boost;

/// <summary>The card of the boost, for a player who has met it and does not hold it.</summary>
public sealed class GameBoostOfferView : BaseOfferView
{
    [Inject] private readonly GameBoostService _boost = null!;
    [Inject] private readonly TutorialService _tutorials = null!;

    public override ShopData? Data =>
        !_boost.IsOfferActive() && _tutorials.IsGameBoostTutorialCompleted && _boost.CanShowOffer() ? _boost.GetShopData() : null;

    protected override void Fill(ShopData product) => Controls.Price.Show(product);
}
