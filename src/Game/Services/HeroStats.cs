using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Services;

public sealed class HeroStats(PlayerOnTowerService heroes) : IHeroStats
{
    public float FullHealth => heroes.CurrentPlayerOnTower?.HealthComponent.CurrentFullHealth.Value ?? 0;

    public float AttackPower => Weapon?.WeaponStats.AttackPower.Value ?? 0;

    public int BulletsPerShot => Weapon?.BulletsToShoot ?? 0;

    public float ReloadTime => Weapon?.WeaponStats.ReloadTime.Value ?? 0;

    private PlayerWeapon? Weapon => heroes.CurrentPlayerOnTower?.PlayerWeapon;
}
