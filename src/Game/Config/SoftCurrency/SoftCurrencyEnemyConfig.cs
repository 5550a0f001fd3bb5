namespace Zorvel.Config;

/// <summary>How the coins dropped by enemies grow.</summary>
public sealed class SoftCurrencyEnemyConfig
{
    public float UpCoefForRegularEnemy;
    public int LockEnemyGoldProgressLevel;
}
