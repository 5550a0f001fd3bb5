namespace Zorvel.Gameplay.Enemies;

/// <summary>The ranged part of an attack, on the look; its attack clip sets it off.</summary>
public abstract class EnemyDistanceAttackComponent : Component
{
    protected ShootableEnemyAttacker ShootableAttacker { get; private set; } = null!;

    public virtual void Init(ShootableEnemyAttacker shootableAttacker) => ShootableAttacker = shootableAttacker;

    public abstract void ShotEvent();
}
