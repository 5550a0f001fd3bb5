namespace Zorvel.DevTools;

/// <summary>All that was recorded, as it is stored.</summary>
public sealed class ClassicSummaryData
{
    public List<ClassicSummary>? LevelsSummary = [];
}
