namespace Zorvel.Data;

/// <summary>The kinds of weapon the hero holds.</summary>
public enum PlayerWeaponType
{
    Shotgun = 0,
}
