namespace Zorvel.Data;

/// <summary>The strength and worth of one kind of enemy at level 1, and how they grow.</summary>
public sealed record BaseEnemyParameters
{
    private const float SpeedAtStart = 1.5f;
    private const float SpeedPerLevel = 0.3f;

    /// <summary>The coins of a kill; less than 1 drops none.</summary>
    public float StartCost { get; init; }

    /// <summary>No enemy of the kind gets faster.</summary>
    public float HighestSpeedLimit { get; init; }

    public bool IsSpeedIndependentOnStage { get; init; }
    public int BaseAttack { get; init; }
    public int BaseHealth { get; init; }
    public int BaseLinkedHealth { get; init; }

    /// <summary>The share of each hit, in percent, that a linked part such as a shield takes.</summary>
    public float LinkedHealthTransferPercent { get; init; }

    public bool CanHaveLinkedHealth => LinkedHealthTransferPercent > 0;

    public float Health(int showNumber, EnemyEvoCoefsConfig growth) => HealthGrowth(growth).Apply(BaseHealth, showNumber);

    public float LinkedHealth(int showNumber, EnemyEvoCoefsConfig growth) =>
        HealthGrowth(growth).Apply(BaseLinkedHealth, showNumber);

    public float AttackPower(int showNumber, EnemyEvoCoefsConfig growth) =>
        AttackGrowth(growth).Apply(BaseAttack, Math.Min(showNumber, growth.LockAttackLevel));

    public float SpeedLimit(int currentStageIndex, int levelShowNumber) => IsSpeedIndependentOnStage
        ? HighestSpeedLimit
        : Math.Clamp((levelShowNumber - 1) * SpeedPerLevel + SpeedAtStart + currentStageIndex, 0, HighestSpeedLimit);

    private static EnemyGrowth HealthGrowth(EnemyEvoCoefsConfig growth) => new(
        growth.HealthUpCoef, growth.ChangeHealthFormulaLevel,
        growth.HealthChangeCoef.ConvertAll(static row => new EnemyGrowthSegment(row.changeHealthCoefLevel, row.multiplierCoef, row.magicCoef)));

    private static EnemyGrowth AttackGrowth(EnemyEvoCoefsConfig growth) => new(
        growth.AttackUpCoef, growth.ChangeAttackFormulaLevel,
        growth.AttackChangeCoef.ConvertAll(static row => new EnemyGrowthSegment(row.changeAttackCoefLevel, row.multiplierCoef, row.magicCoef)));
}
