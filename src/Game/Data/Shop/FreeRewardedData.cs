using Newtonsoft.Json;

namespace Zorvel.Data;

/// <summary>The free and ad-paid views of all shop products.</summary>
public sealed class FreeRewardedData
{
    [JsonProperty("FreeGemsData")] public List<FreeData> Data = [];
}

/// <summary>The free and ad-paid views of one shop product.</summary>
public sealed class FreeData
{
    public bool IsFreeViewed;
    public int ViewedRewards;
    public DateTime LastWatchedDate;
    public string? ProductId;
}

/// <summary>Which products have been bought before.</summary>
public sealed class FirstPurchaseDataList
{
    public List<FirstPurchaseData> Data = [];
}

/// <summary>Whether one product has been bought before.</summary>
public sealed class FirstPurchaseData
{
    public string? ProductID;
    public bool IsPurchasedOnce;
}
