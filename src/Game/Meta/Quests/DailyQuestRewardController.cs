using System.Numerics;
using Zorvel.Data;
using Zorvel.Meta.Profile;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;
using Zorvel.Services.Rewards;

namespace Zorvel.Meta.Quests;

/// <summary>Pays for a quest.</summary>
public sealed class DailyQuestRewardController(HardCurrencyService gems, GlobalRewardsService rewards, ProfileService profile)
{
    /// <param name="startPosition">From where gems fly, in the world.</param>
    public void ClaimReward(CurrencyType currencyType, int count, Vector2 startPosition)
    {
        if (currencyType == CurrencyType.HardCurrency)
        {
            gems.AddWithoutVisual(count);
            gems.SpawnGemForQuest(startPosition, count);
        }
        else
        {
            var reward = new RewardData { CurrencyRewards = { new() { CurrencyType = currencyType, Count = count } } };
            rewards.ApplyReward(reward, HardCurrencyIncomePlaces.DailyQuestReward, PlaceType.Daily);
        }
        profile.AddExp(PlaceType.Daily);
    }
}
