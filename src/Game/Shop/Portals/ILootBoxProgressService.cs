using Zorvel.Data;

namespace Zorvel.Shop.Portals;

/// <summary>Keeps the portal level, which decides how rare the equipment found is.</summary>
public interface ILootBoxProgressService
{
    /// <summary>Level 1 with an empty bar until the first roll.</summary>
    LootBoxData ActualData { get; }
}
