/*
 * Holds one level's gains under short JSON keys; "adv" is an int here, but a float in the nested
 * buff.
 */
using Newtonsoft.Json;

namespace Zorvel.Config;

/// <summary>What one account-wide weapon level gives.</summary>
public sealed class LevelGainData
{
    [JsonProperty("adv")] public int additionalDamageValue;
    [JsonProperty("bgd")] public BuffGainData buffGainData = new();
    [JsonProperty("oev")] public int openedEvolution;
}
