namespace Zorvel.Config;

/// <summary>Health factors of enemies by level and stage; row n holds level n.</summary>
public sealed class EnemyStageHpCoefConfig
{
    public List<EnemyStageHpElement> Elements = [];
}
