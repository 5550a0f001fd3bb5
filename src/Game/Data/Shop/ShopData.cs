namespace Zorvel.Data;

/// <summary>One product of the shop, linked to the store by its id.</summary>
public sealed class ShopData
{
    public string ProductId = "";
    public float Price;
    public ShopType Type;
    public int Count;
    public int Period;
    public ShopTag Tag;
    public int RewardCount;

    /// <summary>Whether this is given for watching ads instead of being sold.</summary>
    public bool IsReward() => Type is ShopType.RewardGems or ShopType.RewardFuel;
}
