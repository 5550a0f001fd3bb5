using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Services;

/// <summary>The hero on the tower in numbers; all 0 while none stands there.</summary>
public interface IHeroStats
{
    float FullHealth { get; }

    /// <summary>Of one bullet.</summary>
    float AttackPower { get; }

    int BulletsPerShot { get; }

    float ReloadTime { get; }
}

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
