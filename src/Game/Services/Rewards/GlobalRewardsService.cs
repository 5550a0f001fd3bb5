/*
 * Hands out everything a RewardData holds, one list after another in a fixed order, passing each
 * entry to the service that owns that kind of thing. The service itself keeps no balance. An empty
 * list grants nothing, while a null one would stop the loop with an exception after the earlier
 * lists were already granted.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Weapons;
using Zorvel.Progress;
using Zorvel.Shop.Equipment;

namespace Zorvel.Services.Rewards;

public sealed class GlobalRewardsService(
    Container container,
    IHeroProgress heroProgress,
    ICommonProgress commonProgress,
    StuffDesignsService designs,
    WeaponDetailsCurrencyService weaponDetails) : IGlobalRewardsService
{
    private readonly CurrencyRewardResolver _currencies = container.Create<CurrencyRewardResolver>();

    public void ApplyReward(RewardData rewardData, string? place = null, PlaceType? expPlaceType = null)
    {
        // Only currencies receive place and expPlaceType; the other kinds are granted without a
        // source.
        foreach (var reward in rewardData.CurrencyRewards)
            _currencies.ResolveCurrencyReward(reward, expPlaceType, place);
        foreach (var reward in rewardData.ItemDesignRewards)
            designs.Add(reward.StuffType, reward.Count);
        foreach (var item in rewardData.PlayerStuffDatas)
            heroProgress.AddStuff(item, true);
        foreach (var reward in rewardData.WeaponLevelingDetailsRewards)
            weaponDetails.Add(reward.weaponType, reward.count);
        foreach (var reward in rewardData.AvatarRewards)
            commonProgress.SetAvatarIsOpen(reward.AvatarId);
    }
}
