namespace Zorvel.Gameplay.Stats;

/// <summary>The weaker bullets of a gun that fires more of them.</summary>
public sealed class WeaponDamageFromMachineGunExtraBulletModifier(float multiplier) : ValueMultiplier(multiplier);
