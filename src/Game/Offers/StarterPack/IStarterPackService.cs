using Zorvel.Data;

namespace Zorvel.Offers.StarterPack;

/// <summary>The pack for new players: on sale once, for some days from its first popup.</summary>
public interface IStarterPackService
{
    /// <summary>None if the catalogue has none.</summary>
    ShopData? Product { get; }

    /// <summary>Whether its time has begun and still runs, and it is not bought.</summary>
    bool CanShow();

    /// <summary>Negative after the end.</summary>
    TimeSpan GetLeftTime();

    /// <summary>Only the first call counts.</summary>
    /// <param name="period">In hours.</param>
    void StartTimer(int period);
}
