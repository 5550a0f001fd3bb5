using Zorvel.Framework.Panels;

namespace Zorvel.Offers.Boost;

/// <summary>Opens the popup that sells the boost.</summary>
public sealed class GameBoostPanelController(GameBoostService boost, OfferPopups popups)
{
    /// <param name="isForceOpened">Whether it comes by itself.</param>
    public void CreateOfferPanel(bool isForceOpened)
    {
        if (!boost.IsOfferActive() && boost.GetShopData() != null)
            popups.Show<GameBoostOfferPanel>(PanelName.GameBoostOfferPanel, byPlayer: !isForceOpened).Forget();
    }
}
