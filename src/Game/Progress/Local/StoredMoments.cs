using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Progress.Local;

/// <summary>
/// Moves back to now whatever was stored by a clock that ran ahead: at the start, and as soon as the clock is set back. That grants
/// nothing: what was used today stays used until midnight, and what comes after a while comes after the whole of it.
/// </summary>
/// <remarks>Only the bought times without ads are left alone: they are the player's, however long they last.</remarks>
public sealed class StoredMoments(
    World world, IConfigService config, IBattleProgress battleProgress, IBossProgress bossProgress, IDailyQuestProgress questProgress,
    IShopProgress shopProgress)
{
    private const float MinutesOfHour = 60;

    private DateTime _lastLook = DateTime.MaxValue;
    private bool _hasMoved;

    /// <summary>It needs the loaded save.</summary>
    public void Watch()
    {
        LookAtTheClock();
        world.Waits.EachFrame(LookAtTheClock, CancellationToken.None);
    }

    private void LookAtTheClock()
    {
        var before = _lastLook;
        _lastLook = world.Clock.Now;
        if (_lastLook < before)
            CorrectAll();
    }

    private void CorrectAll()
    {
        Correct(battleProgress, () => Limit(ref battleProgress.Model.FuelData.LastFuelReceivedTime));
        Correct(bossProgress, () => Limit(ref bossProgress.Model.LastClaimedKeyTime));
        Correct(questProgress, () => LimitDay(ref questProgress.Model.StartedQuestsDate));
        Correct(shopProgress, () =>
        {
            LimitTakes(shopProgress.Model);
            LimitOffers(shopProgress.Model);
            LimitTickets(shopProgress.Model);
        });
        var rests = config.AdsConfig.RewardTimers;
        LimitRest(PlayerKeys.GetCoinsRewardTimeout, Math.Max(rests.GetCoinsTimer, rests.GetCoinsTimerAfterNoAds));
        LimitRest(PlayerKeys.GetEnergyResourceRewardTimeout, rests.GetEnergyTimer);
    }

    private void Correct(IPersistent section, Action correct)
    {
        _hasMoved = false;
        correct();
        if (_hasMoved)
            section.SaveData(true);
    }

    private void LimitTakes(ShopModel shop)
    {
        foreach (var take in shop.FreeRewardedData.Data)
            Limit(ref take.LastWatchedDate);
        foreach (var roll in shop.FreeRollData.FreeRollsData)
            Limit(ref roll.LastWatchedDate);
    }

    private void LimitOffers(ShopModel shop)
    {
        LimitDay(ref shop.DailyOfferData.StartDate);
        Limit(ref shop.DailyOfferData.RollbackDate, config.DailyOfferConfig.OfferRollbackAfter);
        Limit(ref shop.StarterPackData.ExpireDate, StarterPackData.Hours);
        Limit(ref shop.FuelOfferData.LastStartActiveTime);
        Limit(ref shop.FuelOfferData.OfferLastBoughtDate);

        var (pack, param) = (shop.EvoPackData, config.EvoPackOfferConfig.Param);
        Limit(ref pack.lastPurchaseDate);
        Limit(ref pack.expirationTime, param.OfferValidityPeriod);
        Limit(ref pack.nextAvailableTime, Math.Max(param.ShowNextDelay, param.AdditionalDelayAfterPurchase));
    }

    /// <summary>The second of the two offers begins when the window of the first would have ended.</summary>
    private void LimitTickets(ShopModel shop)
    {
        var (first, second) = (config.AdsTicketsOfferConfig.NoAdsParam, config.AdsTicketsOfferConfig.TicketsParam);
        var window = Math.Max(first.OfferValidityPeriod, second.OfferValidityPeriod);
        var longestPause = first.PopUpCooldowns.Concat(second.PopUpCooldowns).DefaultIfEmpty().Max() / MinutesOfHour;
        foreach (var offer in new TicketsOfferRecord[] { shop.NoAdsTicketsOfferData, shop.TicketsOfferData })
        {
            Limit(ref offer.firstViewedAdsTime);
            Limit(ref offer.timeToRefresh, window);
            Limit(ref offer.nextAvailablePopUpTime, Math.Max(window, longestPause));
        }
    }

    private void LimitRest(string key, float minutes)
    {
        var (end, latest) = (world.Storage.GetTimeout(key), _lastLook.AddMinutes(minutes));
        if (end > latest)
            world.Storage.SetTimeout(key, latest);
    }

    /// <param name="hours">How far ahead it may lie.</param>
    private void Limit(ref DateTime moment, float hours = 0)
    {
        var latest = _lastLook.AddHours(hours);
        if (moment <= latest)
            return;
        (moment, _hasMoved) = (latest, true);
    }

    /// <summary>Who travels west, or whose clock is put right around midnight, lives a day twice: what he did in it stays done.</summary>
    private void LimitDay(ref DateTime day)
    {
        if (day > _lastLook.Date.AddDays(1))
            (day, _hasMoved) = (_lastLook.Date, true);
    }

    private void Limit(ref string? moment)
    {
        if (string.IsNullOrEmpty(moment) || Timeouts.ConvertToDateTime(moment) <= _lastLook)
            return;
        (moment, _hasMoved) = (Timeouts.ConvertToBinaryString(_lastLook), true);
    }
}
