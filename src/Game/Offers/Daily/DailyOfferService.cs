using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Rewards;
using Zorvel.Gameplay.Weapons;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Shop.Store;

namespace Zorvel.Offers.Daily;

/// <summary>Sells one product a day. Each purchase climbs a step of its ladder, and a long time without one leads down again.</summary>
public sealed class DailyOfferService(
    World world, IConfigService configService, IShopProgress shopProgress, GeneralProgressService progress,
    DailyOfferRewardService rewards, ScopeTimers timers) : IPurchaseGrant, IInitializable
{
    private const float CheckPause = 0.2f;
    private const int HoursOfDay = 24;

    public int CurrentStep => Data.CurrentStep;

    /// <summary>What the current step gives.</summary>
    public DailyOfferReward CurrentReward => Config.Rewards[CurrentStep];

    private DailyOfferConfig Config => configService.DailyOfferConfig;

    private DailyOfferData Data => shopProgress.Model.DailyOfferData;

    private List<ShopData> Ladder => configService.ShopProductsConfig.GetData(ShopType.DailyOffer);

    private DateTime Now => world.Clock.Now;

    public void Initialize() => timers.Every(CheckPause, KeepTime);

    public bool CanShowOffer() => !Data.isBoughtToday && progress.LevelShowNumber >= Config.OfferAfterLevel && GetShopData() != null;

    /// <summary>The product of the current step.</summary>
    public ShopData? GetShopData() => Ladder.ElementAtOrDefault(CurrentStep);

    public bool Grants(ShopType type) => type == ShopType.DailyOffer;

    /// <summary>Gives the step that was paid for, wherever the ladder stands by now.</summary>
    public Goods Grant(Purchase purchase)
    {
        var ladder = Ladder;
        var step = ladder.FindIndex(product => product.ProductId == purchase.Product.ProductId);
        Data.CurrentStep = Math.Min(step + 1, ladder.Count - 1);
        (Data.isBoughtToday, Data.RollbackDate) = (true, Now.AddHours(Config.OfferRollbackAfter));
        return new(rewards.Draw(Config.Rewards[step])) { Sound = UISoundType.ShopPurchase };
    }

    private void KeepTime()
    {
        if (world.Clock.Today > Data.StartDate.Date)
            StartDay();
        if ((CurrentStep > 0 || Data.isBoughtToday) && Now >= Data.RollbackDate)
            RollbackOffer();
    }

    private void StartDay()
    {
        (Data.StartDate, Data.isBoughtToday) = (world.Clock.Today, false);
        shopProgress.SaveData(true);
    }

    /// <summary>A step down for each period of whole days since the last purchase or step down.</summary>
    private void RollbackOffer()
    {
        var hours = Config.OfferRollbackAfter;
        var daysAway = (Now - Data.RollbackDate + TimeSpan.FromHours(hours)).Days;
        if (hours >= HoursOfDay)
            Data.CurrentStep = Math.Max(0, CurrentStep - daysAway / (hours / HoursOfDay));
        (Data.isBoughtToday, Data.RollbackDate) = (false, Now.AddHours(hours));
        shopProgress.SaveData(true);
    }
}

/// <summary>Draws the weapons whose details a daily offer holds: others than the last time, as long as the player knows enough.</summary>
public sealed class DailyOfferRewardService(IShopProgress shopProgress, IWeaponLevelKitService weaponKits, RewardsCreator rewardsCreator)
{
    private DailyOfferData Data => shopProgress.Model.DailyOfferData;

    public RewardData Draw(DailyOfferReward reward)
    {
        var picked = new List<WeaponType>();
        while (picked.Count < reward.Chips.Count)
            picked.Add(PickWeapon(picked));
        Data.YesterdayClaimedWeaponTypes = picked;
        var drawn = rewardsCreator.CreateRewards(
        [
            new CurrencyReward { CurrencyType = CurrencyType.Gears, Count = reward.Gears },
            .. picked.Zip(reward.Chips, static (weapon, count) => new WeaponLevelingDetailsReward { weaponType = weapon, count = count }),
            .. reward.RandomChips,
        ])!;
        drawn.WeaponLevelingDetailsRewards.RemoveAll(static details => details.count <= 0);
        return drawn;
    }

    private WeaponType PickWeapon(List<WeaponType> picked)
    {
        List<WeaponType> fresh = [.. weaponKits.AllOpenedWeaponTypes.Except(Data.YesterdayClaimedWeaponTypes).Except(picked)];
        var candidates = fresh.Count > 0 ? fresh : WeaponTypes.All;
        return candidates[RandomExtensions.GetRandom(0, candidates.Count - 1)];
    }
}

/// <summary>Binds the daily offer.</summary>
public sealed class DailyOfferInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<DailyOfferRewardService>();
        container.Bind<DailyOfferService>();
    }
}
