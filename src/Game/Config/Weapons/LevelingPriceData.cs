using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>A price in one currency, which the table names in words.</summary>
public sealed class LevelingPriceData
{
    [JsonConverter(typeof(StringEnumConverter))]
    public CurrencyType currencyType;

    public int price;
}
