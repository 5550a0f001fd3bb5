using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Weapons;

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
