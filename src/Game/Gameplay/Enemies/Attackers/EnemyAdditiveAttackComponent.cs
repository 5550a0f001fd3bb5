namespace Zorvel.Gameplay.Enemies;

/// <summary>Damage beside that of the attack itself.</summary>
public abstract class EnemyAdditiveAttackComponent : Component
{
    /// <summary>The enemy's attack power.</summary>
    protected float DamageValue { get; private set; }

    public void Init(float damageValue) => DamageValue = damageValue;
}
