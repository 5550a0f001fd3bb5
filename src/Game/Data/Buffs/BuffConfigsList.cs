namespace Zorvel.Data;

/// <summary>All buffs, in the order in which they are drawn, saved and listed.</summary>
public sealed record BuffConfigsList(IReadOnlyList<BuffConfig> Buffs);
