/*
 * Fires a row of bullets at the first Update after the start, then another at every fifth one.
 */
using System.Numerics;

namespace Zorvel.Gameplay.Weapons;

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
            // Centres the row on the muzzle: three bullets get -0.2, 0 and 0.2, two get -0.1 and
            // 0.1.
            for (var i = 0; i < bulletsCount; i++)
                data.SpawnBullet(new Vector2(0, Distance * (i - (bulletsCount - 1) / 2f)));
            _framesPassed = 0;
        }
        _framesPassed++;
    }

    public void StartAttackFlow() => _framesPassed = FramesCooldown;
}
