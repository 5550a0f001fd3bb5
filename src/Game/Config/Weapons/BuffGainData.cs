using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>The buff that one account-wide weapon level gives.</summary>
public sealed class BuffGainData
{
    [JsonConverter(typeof(StringEnumConverter))]
    public BuffType buffType;

    [JsonProperty("adv")] public float additionalDamageValue;
}
