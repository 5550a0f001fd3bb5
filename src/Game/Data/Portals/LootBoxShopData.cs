namespace Zorvel.Data;

/// <summary>Price and rolls of one portal size, and the rolls that ads pay for.</summary>
/// <param name="ForRewardCount">How often a day an ad opens the portal.</param>
/// <param name="ForRewardRolls">The rolls that one ad pays for.</param>
public sealed record LootBoxShopData(LootBoxPriceData PriceData, RewardBase Reward, int ForRewardCount, int ForRewardRolls);
