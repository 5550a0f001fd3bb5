namespace Zorvel.Gameplay.Weapons;

/// <summary>What follows the blast of a salvo's rocket: nothing, until a buff says otherwise.</summary>
public sealed class RocketHitHandler(RocketWeapon weapon)
{
    private BaseRocketHitStrategy? _hitStrategy;

    public void DealHit(RocketBullet bullet) => _hitStrategy?.OnHit(weapon, bullet);

    public void ReplaceHitStrategy(BaseRocketHitStrategy hitStrategy) => _hitStrategy = hitStrategy;
}
