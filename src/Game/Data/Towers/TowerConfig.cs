using Zorvel.Framework;

namespace Zorvel.Data;

/// <summary>What the player's tower is built from.</summary>
public sealed record TowerConfig
{
    public BaseTowerConfig BaseConfig { get; init; } = new();

    /// <summary>The picture of each block level.</summary>
    public IReadOnlyList<string> Blocks { get; init; } = [];

    public PlayerTowerSkin Skin { get; init; } = new([]);
}

/// <summary>What the carriage wears in one of the worlds.</summary>
/// <param name="Sprites">One for each renderer of the tower's <c>SkinComponent</c>, in the same order.</param>
public sealed record PlayerTowerSkin(IReadOnlyList<AddressableLoadContainerSprite> Sprites);

/// <summary>How the player's tower drives.</summary>
public sealed class BaseTowerConfig
{
    /// <summary>The force that pushes the tower on.</summary>
    public float moveSpeed;
}

/// <summary>The hero's own strength, to which equipment adds.</summary>
public sealed class PlayerOnTowerConfig
{
    public int startHealth;
    public int startAttackPower;
    public float critChance = 0.02f;
    public float critDamageScale = 1.5f;
    public float attackTime = 0.5f;
    public float reloadTime = 1f;
}
