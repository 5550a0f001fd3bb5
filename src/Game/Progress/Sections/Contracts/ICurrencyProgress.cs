using Zorvel.Data;
using Zorvel.Progress.Models;

namespace Zorvel.Progress;

/// <summary>The saved amounts of all currencies. Only coins differ between the modes.</summary>
public interface ICurrencyProgress : IPersistent
{
    CurrencyModel Model { get; }
    long GetAmount(CurrencyType currencyType, GameMode gameMode);
    void SetAmount(CurrencyType currencyType, long value, GameMode gameMode);
}
