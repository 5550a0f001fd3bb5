namespace Zorvel.Data;

/// <summary>What the player's tower is built from.</summary>
public sealed record TowerConfig
{
    public BaseTowerConfig BaseConfig { get; init; } = new();

    /// <summary>The picture of each block level.</summary>
    public IReadOnlyList<string> Blocks { get; init; } = [];
}
