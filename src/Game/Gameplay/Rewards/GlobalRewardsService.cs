using Zorvel.Data;
using Zorvel.Gameplay.Equipment;
using Zorvel.Gameplay.Weapons;
using Zorvel.Progress;

namespace Zorvel.Gameplay.Rewards;

/// <summary>Gives the player what he has won or bought.</summary>
public sealed class GlobalRewardsService(
    CurrencyRewardResolver currencies,
    IHeroProgress heroProgress,
    ICommonProgress commonProgress,
    StuffDesignsService designs,
    WeaponDetailsCurrencyService weaponDetails)
{
    /// <param name="place">Where the currencies come from, as analytics names it.</param>
    /// <param name="expPlaceType">Where experience comes from.</param>
    public void ApplyReward(RewardData rewardData, string? place = null, PlaceType? expPlaceType = null)
    {
        foreach (var reward in rewardData.CurrencyRewards)
            currencies.ResolveCurrencyReward(reward, expPlaceType, place);
        foreach (var (kind, count) in rewardData.SumDesigns())
            designs.Add(kind, count);
        if (rewardData.PlayerStuffDatas.Count > 0)
            heroProgress.AddStuff(rewardData.PlayerStuffDatas);
        foreach (var (kind, count) in rewardData.SumWeaponDetails())
            weaponDetails.Add(kind, count);
        foreach (var reward in rewardData.AvatarRewards)
            commonProgress.SetAvatarIsOpen(reward.AvatarId);
    }
}
