namespace Zorvel.Config;

/// <summary>Health factors of each sort of enemy in one stage.</summary>
public sealed class EnemyStageData
{
    public float SmallMobCoef;
    public float SmallRangedMobCoef;
    public float BigMobCoef;
    public float EliteMobCoef;
    public float FlyingMobCoef;
    public float EliteFlyingMobCoef;
    public float TowerHpCoef;
}
