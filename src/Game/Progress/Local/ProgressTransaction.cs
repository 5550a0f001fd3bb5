namespace Zorvel.Progress.Local;

/// <summary>A section that has changed. The value is the living model, so the cloud gets its latest state.</summary>
public sealed record ProgressTransaction(ProgressType ProgressType, object? Value);
