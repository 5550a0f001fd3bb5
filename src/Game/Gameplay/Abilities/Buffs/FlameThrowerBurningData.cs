namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>How an enemy burns: each tick deals a multiple of the weapon's attack.</summary>
public sealed record FlameThrowerBurningData(float Damage, float Duration, float TimeBetweenDamage);
