namespace Zorvel.Data;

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
