/*
 * Builds a RewardData from a list of rewards: fixed ones are passed on as they are, random ones
 * are drawn through the give-out services, and a sequence reward becomes a plain currency reward
 * with a count worked out from the world's storage. CreateRewards sends each entry through Add,
 * then handles the ItemReward entries in a second pass.
 */
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Equipment;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Rewards;

/// <summary>Turns reward descriptions into a bundle in which nothing is left to chance. It gives nothing yet.</summary>
public sealed class RewardsCreator(
    World world,
    StuffDesignGiveOutService designs,
    PlayerStuffGiveOutService equipment,
    WeaponDetailsGiveOutService weaponDetails)
{
    /// <summary>None for an empty list.</summary>
    public RewardData? CreateRewards(IReadOnlyList<RewardBase>? rewards)
    {
        // The pattern fails for null as well as for an empty list. A list with entries gives a
        // bundle, even if none of them added anything to it.
        if (rewards is not { Count: > 0 })
            return null;
        var rewardData = new RewardData();
        foreach (var reward in rewards)
            Add(reward, rewardData);
        // The drawn pieces come first, so that a seed gives the same ones whatever is fixed.
        rewardData.PlayerStuffDatas.AddRange(
            rewards.OfType<ItemReward>().SelectMany(reward => equipment.GiveOutRewardStuff(reward.StuffRewards)));
        return rewardData;
    }

    private void Add(RewardBase reward, RewardData rewardData)
    {
        // A reward type without a case adds nothing and raises no error. ItemReward has no case of
        // its own; CreateRewards picks it up after the loop.
        switch (reward)
        {
            case CurrencyReward fixedReward:
                // The same object goes into the bundle, so changing its count would change the
                // source list too. Scale by building new rewards, as
                // StageRewardsService.UpdateBalance does.
                rewardData.CurrencyRewards.Add(fixedReward);
                break;
            case ItemDesignReward fixedReward:
                rewardData.ItemDesignRewards.Add(fixedReward);
                break;
            case ItemDesignRewardRandomRange random:
                rewardData.ItemDesignRewards.AddRange(designs.GiveOutRandom(Draw(random.ItemDesignsRange)));
                break;
            case CurrencySequenceReward sequence:
                rewardData.CurrencyRewards.Add(
                    new() { CurrencyType = sequence.CurrencyType, Count = sequence.GetCount(world.Storage) });
                break;
            case ItemRewardWithCount random:
                rewardData.PlayerStuffDatas.AddRange(equipment.GiveOutRewardStuff(random));
                break;
            case ItemRewardRandomRange random:
                rewardData.PlayerStuffDatas.AddRange(equipment.GetRandomStuff(Draw(random.ItemsRange)));
                break;
            case WeaponLevelingDetailsReward fixedReward:
                rewardData.WeaponLevelingDetailsRewards.Add(fixedReward);
                break;
            // Here the range goes to the service undrawn, unlike the cases that call Draw first.
            case WeaponLevelingDetailsRewardRandom random:
                rewardData.WeaponLevelingDetailsRewards.AddRange(
                    weaponDetails.GetWeaponDetailRewardRange(random.weaponLevelingDetailsRange));
                break;
        }
    }

    private static int Draw(Vector2Int range) => RandomExtensions.GetRandom(range.X, range.Y);
}
