namespace Zorvel.Config;

/// <summary>Health factors of enemies in the five stages of one level.</summary>
public sealed class EnemyStageHpElement
{
    public int Level;
    public EnemyStageData Stage_1 = new();
    public EnemyStageData Stage_2 = new();
    public EnemyStageData Stage_3 = new();
    public EnemyStageData Stage_4 = new();
    public EnemyStageData Stage_5 = new();
}
