namespace Zorvel.Gameplay.Stats;

/// <summary>A weapon's bought damage.</summary>
public sealed class WeaponDamageMultiplier(float multiplier) : ValueMultiplier(multiplier);
