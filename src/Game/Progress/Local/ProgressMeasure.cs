
/*
 * Reduces a copy of the state to four numbers, read from its battle, boss and shop sections, and
 * ranks two copies by them.
 */
namespace Zorvel.Progress.Local;

/// <summary>How far a copy of the player's state has come: what was paid counts first, then levels, stages and bosses.</summary>
public readonly record struct ProgressMeasure(decimal Purchases, int Level, int Stage, int BossLevel)
{
    /// <summary>
    /// A section that is missing counts as 0 in its numbers, so a copy without any measures as four
    /// zeros.
    /// </summary>
    public static ProgressMeasure Of(BattleModel? battle, BossModel? boss, ShopModel? shop) => new(
        shop?.PurchasesTotalAmount ?? 0,
        battle?.LevelShowNumber ?? 0,
        battle?.GeneralProgressData.maxReachedLogicalStage ?? 0,
        boss?.LevelIndex ?? 0);

    public static ProgressMeasure Of(ISectionSource source) => Of(
        source.GetDataOfType<BattleModel>(ProgressType.Battle),
        source.GetDataOfType<BossModel>(ProgressType.Boss),
        source.GetDataOfType<ShopModel>(ProgressType.Shop));

    /// <summary>
    /// Tuples compare from left to right: (5, 1, 0, 0) is Bigger than (0, 90, 30, 9).
    /// </summary>
    public CompareResult CompareTo(ProgressMeasure other) =>
        (Purchases, Level, Stage, BossLevel).CompareTo((other.Purchases, other.Level, other.Stage, other.BossLevel)) switch
        {
            < 0 => CompareResult.Less,
            0 => CompareResult.Equal,
            > 0 => CompareResult.Bigger,
        };
}
