namespace Zorvel.DevTools;

/// <summary>Records nothing.</summary>
public sealed class ClassicSummaryBuilderEmpty : IClassicSummaryBuilder;
