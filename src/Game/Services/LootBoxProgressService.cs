using Zorvel.Data;
using Zorvel.Progress;

namespace Zorvel.Services;

/// <summary>Keeps the portal level, which decides how rare the equipment found is.</summary>
public sealed class LootBoxProgressService(IShopProgress shopProgress, LootBoxLevelProgressConfig levels)
{
    private const int FirstLevel = 1;

    /// <summary>Level 1 with an empty bar until the first roll.</summary>
    public LootBoxData ActualData => shopProgress.Model.LootBoxData is { Level: >= FirstLevel } saved ? saved : Untouched();

    public int MaxLevel => levels.LootBoxProgressData.Max(static row => row.Level);

    public bool IsGivenFirstGreenItem
    {
        get => ActualData.isGivenFirstGreenItem;
        set
        {
            Saved().isGivenFirstGreenItem = value;
            shopProgress.SaveData(true);
        }
    }

    /// <param name="callback">Called whenever the bar is full, which at the top level it stays.</param>
    /// <param name="notify">Whether it is saved now; one of many rolls is not.</param>
    public void UpdateProgress(int rollsCount, Action? callback, bool notify = true)
    {
        var data = Saved();
        while (rollsCount > 0)
            rollsCount = Fill(data, rollsCount, callback);
        shopProgress.SaveData(notify);
    }

    /// <summary>The rolls that are left over for the next level.</summary>
    private int Fill(LootBoxData data, int rolls, Action? onFull)
    {
        var surplus = data.Progress.CurrentValue + rolls - data.Progress.MaxValue;
        if (surplus < 0)
        {
            data.Progress.CurrentValue += rolls;
            return 0;
        }
        var isTop = data.Level >= MaxLevel;
        data.Level = Math.Min(data.Level + 1, MaxLevel);
        data.Progress = new() { MaxValue = RollsOf(data.Level) ?? 1, CurrentValue = isTop ? data.Progress.MaxValue : 0 };
        onFull?.Invoke();
        return isTop ? 0 : surplus;
    }

    private LootBoxData Saved() => shopProgress.Model.LootBoxData = ActualData;

    private LootBoxData Untouched() => new() { Level = FirstLevel, Progress = new() { MaxValue = RollsOf(FirstLevel) ?? 0 } };

    private int? RollsOf(int level) => levels.LootBoxProgressData.FirstOrDefault(row => row.Level == level)?.Progress.MaxValue;
}
