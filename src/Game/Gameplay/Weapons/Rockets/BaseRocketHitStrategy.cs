namespace Zorvel.Gameplay.Weapons;

/// <summary>Something that follows the blast of a rocket.</summary>
public abstract class BaseRocketHitStrategy
{
    public abstract void OnHit(RocketWeapon rocketWeapon, RocketBullet bullet);
}
