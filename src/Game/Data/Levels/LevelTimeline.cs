namespace Zorvel.Data;

/// <summary>The stages of one level in the order in which they are played.</summary>
public sealed class LevelTimeline
{
    public IReadOnlyList<StageData> StageDatas { get; init; } = [];

    public BossStage? BossStage { get; init; }

    /// <summary>The stages of the next attempt: each has its variants, which take turns with every attempt that got so far.</summary>
    public LevelTimeline ForAttempt(Func<int, int> triesOfStage) => new()
    {
        StageDatas = [.. StageDatas.Select((stage, index) => stage.Variant(triesOfStage(index)))],
        BossStage = BossStage,
    };
}
