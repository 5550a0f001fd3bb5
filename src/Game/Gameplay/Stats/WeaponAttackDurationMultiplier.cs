namespace Zorvel.Gameplay.Stats;

/// <summary>How long a weapon fires at a time.</summary>
public sealed class WeaponAttackDurationMultiplier(float multiplier) : ValueMultiplier(multiplier);
