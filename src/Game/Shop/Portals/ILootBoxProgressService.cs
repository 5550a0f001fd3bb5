using Zorvel.Data;

namespace Zorvel.Shop.Portals;

/// <summary>Keeps the portal level, which decides how rare the equipment found is.</summary>
public interface ILootBoxProgressService
{
    /// <summary>Level 1 with an empty bar until the first roll.</summary>
    LootBoxData ActualData { get; }

    int MaxLevel { get; }

    bool IsGivenFirstGreenItem { get; set; }

    /// <param name="callback">Called whenever the bar is full, which at the top level it stays.</param>
    /// <param name="notify">Whether it is saved now; one of many rolls is not.</param>
    void UpdateProgress(int rollsCount, Action? callback, bool notify = true);
}
