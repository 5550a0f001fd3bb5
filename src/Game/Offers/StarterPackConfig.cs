using Zorvel.Services.Rewards;

namespace Zorvel.Offers;

/// <summary>What the starter pack holds.</summary>
public sealed record StarterPackConfig(IReadOnlyList<RewardBase> Rewards);
