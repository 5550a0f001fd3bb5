namespace Zorvel.Data;

/// <summary>The strength and worth of one kind of enemy at level 1.</summary>
public sealed record BaseEnemyParameters
{
    private const float SpeedAtStart = 1.5f;
    private const float SpeedPerLevel = 0.3f;

    /// <summary>The coins of a kill; less than 1 drops none.</summary>
    public float StartCost { get; init; }

    /// <summary>No enemy of the kind gets faster.</summary>
    public float HighestSpeedLimit { get; init; }

    public bool IsSpeedIndependentOnStage { get; init; }
    public int BaseAttack { get; init; }
    public int BaseHealth { get; init; }
    public int BaseLinkedHealth { get; init; }

    /// <summary>The share of each hit, in percent, that a linked part such as a shield takes.</summary>
    public float LinkedHealthTransferPercent { get; init; }

    public bool CanHaveLinkedHealth => LinkedHealthTransferPercent > 0;

    public float SpeedLimit(int currentStageIndex, int levelShowNumber) => IsSpeedIndependentOnStage
        ? HighestSpeedLimit
        : Math.Clamp((levelShowNumber - 1) * SpeedPerLevel + SpeedAtStart + currentStageIndex, 0, HighestSpeedLimit);
}
