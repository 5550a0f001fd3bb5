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
    PlayerStuffGiveOutService giveOut,
    WeaponDetailsCurrencyService weaponDetails) : IGlobalRewardsService
{
    private readonly CurrencyRewardResolver _currencies = container.Create<CurrencyRewardResolver>();

    public void ApplyReward(RewardData rewardData, string? place = null, PlaceType? expPlaceType = null)
    {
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

    /// <summary>Gives one reward that leaves nothing to chance; other kinds are ignored.</summary>
    public void ApplyRewards(RewardBase? rewardBase, string? place = null, PlaceType? expPlaceType = null)
    {
        var rewardData = new RewardData();
        switch (rewardBase)
        {
            case CurrencyReward reward: rewardData.CurrencyRewards.Add(reward); break;
            case ItemDesignReward reward: rewardData.ItemDesignRewards.Add(reward); break;
            case ItemReward reward: rewardData.PlayerStuffDatas = giveOut.GiveOutRewardStuff(reward.StuffRewards); break;
            case WeaponLevelingDetailsReward reward: rewardData.WeaponLevelingDetailsRewards.Add(reward); break;
            case AvatarReward reward: rewardData.AvatarRewards.Add(reward); break;
        }
        ApplyReward(rewardData, place, expPlaceType);
    }
}
