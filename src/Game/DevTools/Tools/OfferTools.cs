using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Modes.Classic;
using Zorvel.Offers.EvolutionPack;
using Zorvel.Progress;
using Zorvel.Services;

namespace Zorvel.DevTools;

/// <summary>Puts the records of the offers back to where they come again. Their services find it at their next look.</summary>
public sealed class OfferTools(World world, IShopProgress shopProgress, IGameModesService modes, IConfigService configService)
{
    private const int LastDailyStep = 4;
    private const int LastEvoReward = 4;
    private const int LastEvoPrice = 2;
    private const int TicketsRewindSeconds = 5;

    public bool IsTicketsPopupDue => RunningTickets.Any(offer => offer.nextAvailablePopUpTime <= Now);

    private ShopModel Shop => shopProgress.Model;

    private DateTime Now => world.Clock.Now;

    private IEnumerable<TicketsOfferRecord> RunningTickets =>
        new TicketsOfferRecord[] { Shop.NoAdsTicketsOfferData, Shop.TicketsOfferData }.Where(static offer => offer.isActivated);

    private EvoPackService? EvoPack => (modes.RunningMachine() as ZorvelStateMachine)?.Resolve<EvoPackService>();

    public void ResetGameBoost()
    {
        var boost = Shop.GameBoostOfferData;
        (boost.IsBought, boost.IsBoostEnable, boost.IsPopupOwed) = (false, false, false);
        (boost.CurrentBoostStep, boost.PassedTime) = (-1, TimeSpan.Zero);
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
        (pack.IsBought, pack.IsTimerActivated, pack.ExpireDate) = (false, true, Now.AddHours(StarterPackData.Hours));
        Shop.IsStarterPackOfferWasShown = false;
        Save();
    }

    public void ResetDailyOffer(int step)
    {
        if (step is < 0 or > LastDailyStep)
            return;
        var offer = Shop.DailyOfferData;
        (offer.CurrentStep, offer.isBoughtToday, offer.YesterdayClaimedWeaponTypes) = (step, false, []);
        offer.RollbackDate = Now.AddHours(configService.DailyOfferConfig.OfferRollbackAfter);
        Save();
    }

    public void ResetTickets()
    {
        if (RunningTickets.FirstOrDefault() is not { } offer)
            return;
        (offer.viewedAdsCounter, offer.viewedPopUPCounter, offer.popUpCooldownIndex, offer.nextAvailablePopUpTime) = (0, 0, 0, Now);
        Save();
    }

    public void RewindTickets()
    {
        if (RunningTickets.FirstOrDefault() is not { } offer)
            return;
        offer.timeToRefresh = Now.AddSeconds(TicketsRewindSeconds);
        Save();
    }

    public void RewindEvoPack()
    {
        if (EvoPack is not { IsActivated: true })
            return;
        Shop.EvoPackData.expirationTime = Now.AddSeconds(-1);
        Save();
    }

    public void SetEvoPack(int rewardIndex, int purchaseIndex)
    {
        if (rewardIndex is < 0 or > LastEvoReward || purchaseIndex is < 0 or > LastEvoPrice || EvoPack is not { } pack)
            return;
        for (var i = 0; i < configService.EvoPackOfferConfig.Param.AttemptsCountToActivate; i++)
            pack.AddAttempt();
        pack.ActivateOfferDebug(rewardIndex, purchaseIndex).Forget();
        Shop.EvoPackData.nextAvailableTime = Now;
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
