using Newtonsoft.Json;
using Zorvel.Data;
using Zorvel.Framework.Logging;

namespace Zorvel.Progress;

/// <summary>The saved amounts of all currencies. Only coins differ between the modes.</summary>
public interface ICurrencyProgress : IPersistent
{
    CurrencyModel Model { get; }
    long GetAmount(CurrencyType currencyType, GameMode gameMode);
    void SetAmount(CurrencyType currencyType, long value, GameMode gameMode);
}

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

public sealed class CurrencyProgress() : ProgressSection<CurrencyModel>(ProgressType.Currency), ICurrencyProgress
{
    private long _unknown;

    public long GetAmount(CurrencyType currencyType, GameMode gameMode) => Amount(currencyType, gameMode);

    public void SetAmount(CurrencyType currencyType, long value, GameMode gameMode) =>
        Save(ref Amount(currencyType, gameMode), value);

    private ref long Amount(CurrencyType currencyType, GameMode gameMode)
    {
        switch (currencyType)
        {
            case CurrencyType.Coins when gameMode == GameMode.Boss:
                return ref Model.CoinsBoss;
            case CurrencyType.Coins:
                return ref Model.CoinsLevel;
            case CurrencyType.HardCurrency:
                return ref Model.Hard;
            case CurrencyType.BossKey:
                return ref Model.BossKey;
            case CurrencyType.Evolution:
                return ref Model.Evolution;
            case CurrencyType.Dust:
                return ref Model.Dust;
            case CurrencyType.Gears:
                return ref Model.Gears;
            case CurrencyType.Fuel:
                return ref Model.Fuel;
            case CurrencyType.AdsTickets:
                return ref Model.AdsTickets;
            default:
                Log.Progress.Error($"No type: {currencyType}");
                _unknown = 0;
                return ref _unknown;
        }
    }
}
