namespace Zorvel.Config;

/// <summary>How the health of enemy towers grows from level to level.</summary>
public sealed class EnemyBaseHpConfig
{
    public int StartHealth;
    public float HealthUpCoef;
    public int LockTowerHealthLevel;
}
