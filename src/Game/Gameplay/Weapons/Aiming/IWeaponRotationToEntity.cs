namespace Zorvel.Gameplay.Weapons;

/// <summary>Turns a weapon, a little at each physics step.</summary>
public interface IWeaponRotationToEntity
{
    /// <summary>False once there is nothing left to turn to.</summary>
    bool Turn(Node own);
}
