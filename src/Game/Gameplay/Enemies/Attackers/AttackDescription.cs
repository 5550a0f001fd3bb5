using Zorvel.Data;

namespace Zorvel.Gameplay.Enemies;

/// <summary>What a look says about its attack.</summary>
public sealed class AttackDescription : Component
{
    /// <summary>Heard at every hit that its victim survives.</summary>
    public SoundType SoundType { get; init; }

    public AttackMode AttackMode { get; init; }

    /// <summary>Where the enemy finds its targets.</summary>
    public BaseAttackAreaComponent? AttackAreaComponent { get; init; }
}
