namespace Zorvel.Gameplay.Stats;

/// <summary>How long a weapon pauses.</summary>
public sealed class WeaponCoolDownMultiplier(float multiplier) : ValueMultiplier(multiplier);
