using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Turns to an object by a number of degrees: one while it is far off, another when it has nearly arrived.</summary>
public sealed record WeaponRotationToTransform(Node CurrentTarget, float SmoothSpeed, float ComeToTargetSpeed)
    : IWeaponRotationToEntity
{
    private const float MinAngleToChangeRotationSpeed = 3;

    public bool Turn(Node own)
    {
        if (!Exists(CurrentTarget))
            return false;
        var isFar = GameplayTools.CalculateAngleBetweenWeaponAndTarget(CurrentTarget, own) > MinAngleToChangeRotationSpeed;
        GameplayTools.RotateTowardsNoLerp(own, CurrentTarget, isFar ? ComeToTargetSpeed : SmoothSpeed);
        return true;
    }
}
