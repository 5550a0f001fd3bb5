using System.Numerics;

namespace Zorvel.Gameplay.Enemies;

/// <summary>All that a shooter tells his bullet.</summary>
public readonly record struct BulletSetup
{
    public required float AttackPower { get; init; }

    public required float Speed { get; init; }

    /// <summary>Of length 1, or zero.</summary>
    public required Vector2 Dir { get; init; }

    /// <summary>0 for a straight shot.</summary>
    public float GravityScale { get; init; }

    /// <summary>The bullet is drawn just before this.</summary>
    public int SortingOrder { get; init; }

    /// <summary>What it can hit, beside the road.</summary>
    public required ContactFilter ContactFilter { get; init; }

    public HitEffect? OnHeroHitEffect { get; init; }

    public HitEffect? OnRoadHitEffect { get; init; }
}
