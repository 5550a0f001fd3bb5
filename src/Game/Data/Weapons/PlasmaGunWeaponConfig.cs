namespace Zorvel.Data;

/// <param name="BulletsToShoot">In one volley, before buffs.</param>
public sealed record PlasmaGunWeaponConfig(IReadOnlyList<string> Templates, int BulletsToShoot) : WeaponConfig(WeaponType.PlasmaGun, Templates);
