namespace Zorvel.Services.Analytics;

/// <summary>Leads services of the whole application to the analytics of the mode that runs, if one does.</summary>
public sealed class ModeAnalytics
{
    public AnalyticsService? Running { get; internal set; }
}
