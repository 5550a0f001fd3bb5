using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Follows an enemy, by a part of the way left.</summary>
public sealed record WeaponRotationToEntity(Healthable CurrentTarget, float SmoothSpeed) : IWeaponRotationToEntity
{
    public bool Turn(Node own)
    {
        if (!Exists(CurrentTarget))
            return false;
        var target = CurrentTarget.DamageColliderComponent.Center;
        GameplayTools.RotateTowards(own, target, SmoothSpeed, float.MinValue, float.MaxValue);
        return true;
    }
}
