namespace Zorvel.Config;

/// <summary>A reward sequence and the version by which the configuration chooses it.</summary>
public sealed record RewardSequenceContainer(int Version, RewardSequence RewardSequence);
