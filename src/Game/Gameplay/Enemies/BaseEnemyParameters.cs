namespace Zorvel.Gameplay.Enemies;

/// <summary>The strength and worth of one kind of enemy at level 1.</summary>
public sealed record BaseEnemyParameters
{
    /// <summary>The coins of a kill; less than 1 drops none.</summary>
    public float StartCost { get; init; }

    public float SpeedLimit { get; init; }
    public bool IsSpeedIndependentOnStage { get; init; }
    public int AttackPower { get; init; }
    public int Health { get; init; }
    public int LinkedHealth { get; init; }

    /// <summary>The share of each hit, in percent, that a linked part such as a shield takes.</summary>
    public float LinkedHealthTransferPercent { get; init; }
}
