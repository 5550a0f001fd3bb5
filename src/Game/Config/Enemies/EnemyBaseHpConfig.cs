using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>How the health of enemy towers grows from level to level.</summary>
public sealed class EnemyBaseHpConfig
{
    public int StartHealth;
    public float HealthUpCoef;
    public int LockTowerHealthLevel;
}

/// <summary>Reads the health of enemy towers.</summary>
public sealed class EnemyBaseHpConverter(ISheetSource sheets)
    : ParameterConverter<EnemyBaseHpConfig>(sheets, "Enemy base hp config", SheetConst.GAME_ID, "enemy-tower-health.csv", "1687281298");
