using Zorvel.Progress;
using Zorvel.Progress.Models;

namespace Zorvel.DevTools;

/// <summary>Puts the records of the offers back to where they come again. Their services find it at their next look.</summary>
public sealed class OfferTools(World world, IShopProgress shopProgress)
{
    private const int LastDailyStep = 4;
    private const int StarterPackHours = 120;
    private const int TicketsRewindSeconds = 5;

    private ShopModel Shop => shopProgress.Model;

    private DateTime Now => world.Clock.Now;

    public void ResetGameBoost()
    {
        var boost = Shop.GameBoostOfferData;
        (boost.IsBought, boost.IsBoostEnable, boost.CurrentBoostStep, boost.PassedTime) = (false, false, -1, TimeSpan.Zero);
        Save();
    }

    public void ResetNoAds()
    {
        Shop.IsNoAdsOfferWasShown = Shop.NoAdsBaseData.IsBought = Shop.NoAdsPremiumData.IsBought = false;
        Shop.NoAdsBaseData.ExpireDate = Shop.NoAdsPremiumData.ExpireDate = Now;
        Save();
    }

    public void ResetStarterPack()
    {
        var pack = Shop.StarterPackData;
        (pack.IsBought, pack.IsTimerActivated, pack.ExpireDate) = (false, true, Now.AddHours(StarterPackHours));
        Shop.IsStarterPackOfferWasShown = false;
        Save();
    }

    public void ResetDailyOffer(int step)
    {
        if (step is < 0 or > LastDailyStep)
            return;
        var offer = Shop.DailyOfferData;
        (offer.CurrentStep, offer.isBoughtToday, offer.YesterdayClaimedWeaponTypes) = (step, false, []);
        Save();
    }

    public void ResetFreeRewarded()
    {
        Shop.FreeRewardedData.Data.Clear();
        Save();
    }

    public void ResetFreePortal()
    {
        Shop.FreeRollData.FreeRollsData.Clear();
        Save();
    }

    private void Save() => shopProgress.SaveData(true);
}
