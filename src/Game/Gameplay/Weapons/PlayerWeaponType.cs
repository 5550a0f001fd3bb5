namespace Zorvel.Gameplay.Weapons;

/// <summary>The kinds of weapon the hero holds.</summary>
public enum PlayerWeaponType
{
    Shotgun = 0,
}
