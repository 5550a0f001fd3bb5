using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Progress.Models;

namespace Zorvel.Progress;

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
