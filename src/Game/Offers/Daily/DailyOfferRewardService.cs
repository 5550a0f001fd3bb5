using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Weapons;
using Zorvel.Progress;
using Zorvel.Services.Rewards;

namespace Zorvel.Offers.Daily;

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
