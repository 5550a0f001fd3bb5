using Newtonsoft.Json;

namespace Zorvel.Data;

/// <summary>The free and ad-paid views of all shop products.</summary>
public sealed class FreeRewardedData
{
    [JsonProperty("FreeGemsData")] public List<FreeData> Data = [];
}
