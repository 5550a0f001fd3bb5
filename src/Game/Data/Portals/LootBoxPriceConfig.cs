namespace Zorvel.Data;

/// <summary>Price and rolls of every portal kind and size.</summary>
public sealed record LootBoxPriceConfig(
    IReadOnlyDictionary<(PortalType Portal, LootBoxSizeType Size), LootBoxShopData> PortalDataList);

/// <summary>Price and rolls of one portal size, and the rolls that ads pay for.</summary>
/// <param name="ForRewardCount">How often a day an ad opens the portal.</param>
/// <param name="ForRewardRolls">The rolls that one ad pays for.</param>
public sealed record LootBoxShopData(LootBoxPriceData PriceData, RewardBase Reward, int ForRewardCount, int ForRewardRolls)
{
    /// <summary>How often it rolls for its price, or for an ad. An ad brings as many details as the price does.</summary>
    public int Rolls(bool forReward) => Reward switch
    {
        ItemRewardShop items => forReward ? ForRewardRolls : items.Count,
        WeaponDetailsRewardShop details => details.Count,
        _ => 0,
    };
}

/// <summary>What opening a portal costs.</summary>
public readonly record struct LootBoxPriceData(CurrencyType CurrencyType, int Price);

/// <summary>What a portal gives: hero equipment or weapon details.</summary>
public enum PortalType
{
    Items = 0,
    Details = 1,
}

/// <summary>The sizes in which a portal is opened.</summary>
public enum LootBoxSizeType
{
    Small = 0,
    Big = 1,
    X100 = 2,
    X1000 = 3,
}
