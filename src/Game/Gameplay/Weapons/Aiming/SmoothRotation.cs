using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>
/// The part of a weapon that turns. It keeps to an enemy for a while, so that the aim stays calm although a new enemy
/// is proposed in every frame.
/// </summary>
public sealed class SmoothRotation : Component, IFixedUpdate
{
    private IWeaponRotationToEntity? _weaponRotationToEntity;
    private Healthable? _healthable;
    private float _heldUntil;

    public float TimeToChangeTarget { get; init; } = 1;

    /// <summary>The part of the way left that it turns at each physics step.</summary>
    public float RotateSpeedToHealthableTarget { get; init; } = 0.03f;

    private bool IsHeld => World.Clock.Time < _heldUntil;

    /// <summary>Aims at an enemy, unless it still keeps to another one.</summary>
    public void SetTarget(Healthable? enemy)
    {
        if (IsHeld || enemy == null)
            return;
        Forget();
        _healthable = enemy;
        enemy.OnDied += OnTargetDie;
        _heldUntil = World.Clock.Time + TimeToChangeTarget;
        Follow(new WeaponRotationToEntity(enemy, RotateSpeedToHealthableTarget));
    }

    /// <summary>Aims at an object at once, by so many degrees a step when it nearly points there, and else by the other number.</summary>
    public void SetTarget(Node targetTransform, float speed, float comeToTargetSpeed)
    {
        if (_weaponRotationToEntity is WeaponRotationToTransform known && known.CurrentTarget == targetTransform)
            Turn();
        else
            Follow(new WeaponRotationToTransform(targetTransform, speed, comeToTargetSpeed));
    }

    /// <summary>Stays as it is.</summary>
    public void StopAiming() => _weaponRotationToEntity = null;

    /// <summary>Snaps to rest and stays there.</summary>
    public void DisableAiming()
    {
        Forget();
        Node.LocalRotation = 0;
        Follow(new WeaponRotationToRest());
    }

    public void FixedUpdate() => Turn();

    protected override void OnDestroy() => Forget();

    private void Follow(IWeaponRotationToEntity rotation)
    {
        _weaponRotationToEntity = rotation;
        Turn();
    }

    private void Turn()
    {
        if (_weaponRotationToEntity?.Turn(Node) == false)
            StopAiming();
    }

    private void OnTargetDie()
    {
        Forget();
        StopAiming();
        _heldUntil = 0;
    }

    private void Forget()
    {
        if (_healthable != null)
            _healthable.OnDied -= OnTargetDie;
        _healthable = null;
    }
}

/// <summary>Turns a weapon, a little at each physics step.</summary>
public interface IWeaponRotationToEntity
{
    /// <summary>False once there is nothing left to turn to.</summary>
    bool Turn(Node own);
}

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

/// <summary>Holds a weapon level, whatever carries it.</summary>
public sealed record WeaponRotationToRest : IWeaponRotationToEntity
{
    private const float Speed = 0.8f;

    public bool Turn(Node own)
    {
        own.Rotation = Angles.TurnTowards(own.Rotation, 0, Speed);
        return true;
    }
}
