using System.Numerics;

namespace Zorvel.Gameplay.Weapons;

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
