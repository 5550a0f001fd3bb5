/*
 * Holds one level with its gains, prices and texts; prices is the one field that keeps its own
 * name in JSON.
 */
using Newtonsoft.Json;

namespace Zorvel.Config;

/// <summary>One account-wide level of a weapon kind.</summary>
public sealed class WeaponLevelingData
{
    [JsonProperty("lvl")] public int level;
    [JsonProperty("lgd")] public LevelGainData levelGainData = new();
    public List<LevelingPriceData> prices = [];
    [JsonProperty("desc")] public string description = "";
    [JsonProperty("loc")] public string localization = "";
}
