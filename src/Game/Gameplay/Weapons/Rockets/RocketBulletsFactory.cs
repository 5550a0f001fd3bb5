namespace Zorvel.Gameplay.Weapons;

/// <summary>Makes one sort of a launcher's rockets. They hang on the tower and end with it.</summary>
public sealed class RocketBulletsFactory(Template bullet, RocketWeapon rocketWeapon, Container container)
{
    public RocketBullet Get(Node spawnPoint) =>
        container.Spawn<RocketBullet>(bullet, rocketWeapon.TowerTransform, spawnPoint.Position, spawnPoint.Rotation);
}
