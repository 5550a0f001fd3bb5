namespace Zorvel.Config.Overrides;

/// <summary>One override as the developers' screen shows it: a number, or a place among options.</summary>
public sealed record ConfigurationData(string Name, int Value, IReadOnlyList<string>? Opt = null);
