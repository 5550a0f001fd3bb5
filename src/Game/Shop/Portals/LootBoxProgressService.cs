/*
 * Supplies the portal level and its progress from the saved model, or a start at level 1.
 */
using Zorvel.Data;
using Zorvel.Progress;

namespace Zorvel.Shop.Portals;

public sealed class LootBoxProgressService(IShopProgress shopProgress, LootBoxLevelProgressConfig levels) : ILootBoxProgressService
{
    private const int FirstLevel = 1;

    /// <summary>
    /// Untouched builds a new object at each read and does not store it, so a change to that one
    /// does not reach the model.
    /// </summary>
    public LootBoxData ActualData => shopProgress.Model.LootBoxData is { Level: >= FirstLevel } saved ? saved : Untouched();

    private LootBoxData Untouched() => new()
    {
        Level = FirstLevel,
        Progress = new() { MaxValue = levels.LootBoxProgressData.FirstOrDefault(row => row.Level == FirstLevel)?.Progress.MaxValue ?? 0 },
    };
}
