using Zorvel.Gameplay.Weapons;
using Zorvel.Services;

namespace Zorvel.Gameplay.Towers;

public sealed class HeroStats : IHeroStats
{
    /// <summary>Whoever makes a hero tells it, so that the balance of the game needs nobody who makes heroes.</summary>
    public PlayerOnTower? Hero { get; set; }

    public float FullHealth => Hero?.HealthComponent.CurrentFullHealth.Value ?? 0;

    public float AttackPower => Weapon?.WeaponStats.AttackPower.Value ?? 0;

    public int BulletsPerShot => Weapon?.BulletsToShoot ?? 0;

    public float ReloadTime => Weapon?.WeaponStats.ReloadTime.Value ?? 0;

    private PlayerWeapon? Weapon => Hero?.PlayerWeapon;
}
