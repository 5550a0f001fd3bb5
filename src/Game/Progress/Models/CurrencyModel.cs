using Newtonsoft.Json;

namespace Zorvel.Progress.Models;

/// <summary>What the player owns of each currency; -1 stands for an amount that was never given.</summary>
public sealed class CurrencyModel : IModelProgress
{
    public bool IsMigration;
    public long CoinsLevel;
    public long CoinsBoss;
    public long Hard = -1;
    public long BossKey;
    public long Evolution;
    public long Dust;
    public long Gears;
    [JsonProperty("ADSTickets")] public long AdsTickets;
    public long Fuel = -1;
}
