using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>How the attack and health of enemies grow from level to level.</summary>
public sealed class EnemyEvoCoefsConfig
{
    public float AttackUpCoef;
    public float HealthUpCoef;
    public int LockAttackLevel;
    public int ChangeHealthFormulaLevel;
    public List<HealthChangeCoefData> HealthChangeCoef = [];
    public int ChangeAttackFormulaLevel;
    public List<AttackChangeCoefData> AttackChangeCoef = [];

    /// <summary>The last row that starts at or below the level, or else the first.</summary>
    public int GetHealthContainerIndex(int showLevel) =>
        Math.Max(HealthChangeCoef.FindLastIndex(row => row.changeHealthCoefLevel <= showLevel), 0);

    /// <summary>The last row that starts at or below the level, or else the first.</summary>
    public int GetAttackContainerIndex(int showLevel) =>
        Math.Max(AttackChangeCoef.FindLastIndex(row => row.changeAttackCoefLevel <= showLevel), 0);
}

/// <summary>The growth of enemy health from one level on.</summary>
public sealed class HealthChangeCoefData
{
    public int changeHealthCoefLevel;
    public float multiplierCoef;
    public float magicCoef;
}

/// <summary>The growth of enemy attack from one level on.</summary>
public sealed class AttackChangeCoefData
{
    public int changeAttackCoefLevel;
    public float multiplierCoef;
    public float magicCoef;
}

/// <summary>The strength of a kind of enemy at a level.</summary>
public static class EnemyStrength
{
    public static float Health(this BaseEnemyParameters kind, int showNumber, EnemyEvoCoefsConfig growth) =>
        HealthGrowth(growth).Apply(kind.BaseHealth, showNumber);

    public static float LinkedHealth(this BaseEnemyParameters kind, int showNumber, EnemyEvoCoefsConfig growth) =>
        HealthGrowth(growth).Apply(kind.BaseLinkedHealth, showNumber);

    public static float AttackPower(this BaseEnemyParameters kind, int showNumber, EnemyEvoCoefsConfig growth) =>
        AttackGrowth(growth).Apply(kind.BaseAttack, Math.Min(showNumber, growth.LockAttackLevel));

    private static EnemyGrowth HealthGrowth(EnemyEvoCoefsConfig growth) => new(
        growth.HealthUpCoef, growth.ChangeHealthFormulaLevel,
        growth.HealthChangeCoef.ConvertAll(static row => new EnemyGrowthSegment(row.changeHealthCoefLevel, row.multiplierCoef, row.magicCoef)));

    private static EnemyGrowth AttackGrowth(EnemyEvoCoefsConfig growth) => new(
        growth.AttackUpCoef, growth.ChangeAttackFormulaLevel,
        growth.AttackChangeCoef.ConvertAll(static row => new EnemyGrowthSegment(row.changeAttackCoefLevel, row.multiplierCoef, row.magicCoef)));
}

/// <summary>
/// How a value of all enemies grows with the level: by a factor for each level at first, from a certain level on by the
/// segments of a table, of which every passed one counts in full.
/// </summary>
public sealed record EnemyGrowth(float UpCoef, int ChangeLevel, IReadOnlyList<EnemyGrowthSegment> Segments)
{
    public float Apply(float start, int level)
    {
        var value = start * MathF.Pow(UpCoef, Math.Min(level, ChangeLevel) - 1);
        if (level <= ChangeLevel)
            return value;
        for (var i = 0; i < Segments.Count && (i == 0 || Segments[i].FromLevel <= level); i++)
        {
            var end = i + 1 < Segments.Count ? Math.Min(level, Segments[i + 1].FromLevel) : level;
            value *= Segments[i].Factor(end);
        }
        return value;
    }
}

/// <summary>How a value grows from one level on: by a multiple of a power of the levels passed.</summary>
public readonly record struct EnemyGrowthSegment(int FromLevel, float Multiplier, float Power)
{
    public float Factor(int toLevel) => Multiplier * MathF.Pow(toLevel - FromLevel, Power) + 1;
}

/// <summary>Reads how enemies grow.</summary>
public sealed class EnemyEvoCoefConverter(ISheetSource sheets)
    : ParameterConverter<EnemyEvoCoefsConfig>(sheets, "Enemy evo coef config", SheetConst.GAME_ID, "enemy-growth.csv", "2062733281",
        nameof(EnemyEvoCoefsConfig.HealthChangeCoef), nameof(EnemyEvoCoefsConfig.AttackChangeCoef));
