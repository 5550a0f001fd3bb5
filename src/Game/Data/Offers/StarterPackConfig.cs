namespace Zorvel.Data;

/// <summary>What the starter pack holds.</summary>
public sealed record StarterPackConfig(IReadOnlyList<RewardBase> Rewards);
