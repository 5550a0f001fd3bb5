using Newtonsoft.Json;

namespace Zorvel.Data;

/// <summary>What one step of an offer of tickets gives, and the product that sells it.</summary>
public abstract class TicketsBundle
{
    private const int First = -2;

    [JsonProperty(Order = First)] public string LinkedProduct = "";
    [JsonProperty(Order = First)] public int TicketsReward;

    public virtual IEnumerable<(CurrencyType Currency, int Count)> Contents() => [(CurrencyType.AdsTickets, TicketsReward)];
}
