namespace Zorvel.Data;

/// <summary>Whether the starter pack is bought or its time is running.</summary>
public sealed class StarterPackData
{
    /// <summary>How long it is on sale.</summary>
    public const int Hours = 120;

    public bool IsBought;
    public bool IsTimerActivated;
    public DateTime ExpireDate;
}

/// <summary>What the starter pack holds.</summary>
public sealed record StarterPackConfig(IReadOnlyList<RewardBase> Rewards);
