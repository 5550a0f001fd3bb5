namespace Zorvel.Config;

/// <summary>How many enemies make the bomb bubble appear in one stage.</summary>
public sealed class BubbleBoosterEnemiesGroup
{
    public int EnemiesRequired = 10;
    public int StageIndex;
}
