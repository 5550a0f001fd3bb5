namespace Zorvel.Config;

/// <summary>The stage rewards of one level, found by its place in the sequence.</summary>
public sealed class RewardStage
{
    public int LevelNumber;
    public RewardType RewardType;
    public List<RewardStageData> Data = [];
}
