namespace Zorvel.Config;

/// <summary>Additional stage rewards of one level, found by its number.</summary>
public sealed class RewardCustom
{
    public int LevelNumber;
    public RewardType RewardType;
    public List<RewardCustomData> Data = [];
}
