using Newtonsoft.Json;

namespace Zorvel.Shop;

/// <summary>The free and ad-paid views of all shop products.</summary>
public sealed class FreeRewardedData
{
    [JsonProperty("FreeGemsData")] public List<FreeData> Data = [];
}
