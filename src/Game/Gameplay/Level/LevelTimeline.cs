namespace Zorvel.Gameplay.Level;

/// <summary>The stages of one level in the order in which they are played.</summary>
public sealed class LevelTimeline
{
    public IReadOnlyList<StageData> StageDatas { get; init; } = [];
}
