namespace Zorvel.Gameplay.Weapons;

/// <summary>Hands out one sort of a launcher's rockets. They hang on the tower and end with it.</summary>
public sealed class RocketBulletsFactory(Template bullet, RocketWeapon rocketWeapon, IBulletsService bulletsService)
{
    public RocketBullet Get(Node spawnPoint) =>
        bulletsService.Get<RocketBullet>(bullet, spawnPoint.Position, rocketWeapon.TowerTransform, spawnPoint.Rotation);
}
