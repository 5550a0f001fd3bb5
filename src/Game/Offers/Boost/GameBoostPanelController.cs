using Zorvel.Framework.Panels;

namespace Zorvel.Offers.Boost;

/// <summary>Opens the popup that sells the boost.</summary>
public sealed class GameBoostPanelController(GameBoostService boost, OfferPopups popups) : IPreLevelPopup
{
    public PopupStep Step => PopupStep.GameBoost;

    /// <summary>It comes last, and the home screen gets ready behind it.</summary>
    public Task TryShow()
    {
        if (boost.CanShowOfferRepeated() && boost.CanShowOffer())
            CreateOfferPanel(isForceOpened: true);
        return Task.CompletedTask;
    }

    /// <param name="isForceOpened">Whether it comes by itself.</param>
    public void CreateOfferPanel(bool isForceOpened)
    {
        if (!boost.IsOfferActive() && boost.GetShopData() != null)
            popups.Show<GameBoostOfferPanel>(PanelName.GameBoostOfferPanel, byPlayer: !isForceOpened).Forget();
    }
}
