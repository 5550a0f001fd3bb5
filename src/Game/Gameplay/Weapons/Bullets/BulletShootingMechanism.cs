using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Weapons;

/// <summary>The way in which a gun fires. Buffs exchange it.</summary>
public interface IShootingMechanism
{
    /// <summary>At each physics step while the gun fires.</summary>
    void Update();

    /// <summary>When it begins to fire.</summary>
    void StartAttackFlow();
}

/// <summary>Fires one bullet at once, then one after each pause.</summary>
public sealed class BulletShootingMechanism(BulletShootingMechanismData data) : IShootingMechanism
{
    private int _framesPassed;

    public void Update()
    {
        if (_framesPassed >= data.FramesCooldown)
        {
            _framesPassed = 0;
            SpawnBullet();
        }
        _framesPassed++;
    }

    public void StartAttackFlow() => SpawnBullet();

    private void SpawnBullet()
    {
        data.SpawnBullet(Vector2.Zero);
        data.OnBulletFired?.Invoke();
    }
}

/// <summary>Fires several bullets beside each other.</summary>
public sealed class MultipleBulletsShootingMechanism(BulletShootingMechanismData data, int bulletsCount) : IShootingMechanism
{
    private const int FramesCooldown = 5;
    private const float Distance = 0.2f;

    private int _framesPassed;

    public void Update()
    {
        if (_framesPassed >= FramesCooldown)
        {
            data.OnBulletFired?.Invoke();
            for (var i = 0; i < bulletsCount; i++)
                data.SpawnBullet(new Vector2(0, Distance * (i - (bulletsCount - 1) / 2f)));
            _framesPassed = 0;
        }
        _framesPassed++;
    }

    public void StartAttackFlow() => _framesPassed = FramesCooldown;
}

/// <summary>What a mechanism needs to fire.</summary>
/// <param name="BulletPoint">The muzzle; bullets leave it to its right.</param>
/// <param name="FramesCooldown">Physics steps from one shot to the next.</param>
/// <param name="DamageData">Makes the record of one bullet.</param>
public sealed record BulletShootingMechanismData(
    Func<BaseBullet> BulletInstantiateFunc, Node BulletPoint, float Speed, int FramesCooldown, Weapon? Weapon,
    Func<DamageData> DamageData, EffectsHolder? RoadEffectsParent, Action? OnBulletFired)
{
    /// <summary>Sends a bullet off beside the muzzle.</summary>
    public void SpawnBullet(Vector2 offset)
    {
        var bullet = BulletInstantiateFunc();
        bullet.Node.Position = BulletPoint.Position + offset;
        bullet.Node.Rotation = BulletPoint.Rotation;
        bullet.Init(Weapon, Speed, BulletPoint.Right, RoadEffectsParent, DamageData());
    }
}
