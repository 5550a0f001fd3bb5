namespace Zorvel.DevTools;

/// <summary>One kill.</summary>
public sealed record ClassicSummaryEnemy(string Name);
