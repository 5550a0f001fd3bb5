using System.Numerics;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Only tells whether the tower is in range: the attack clip then sets off the look's distance attack.</summary>
public class ShootableEnemyAttacker : EnemyAttacker
{
    private readonly List<Healthable> _allEnemies = new(10);

    /// <summary>The targets of the last check.</summary>
    public IReadOnlyList<Healthable> AllEnemies => _allEnemies;

    /// <summary>There is somebody to shoot at, and nothing holds it.</summary>
    public bool CanShoot => _allEnemies.Count > 0 && CanAttack;

    /// <summary>It stays where it first has the tower in range.</summary>
    protected virtual bool Stays => IsTotalStoppable;

    public override void Init(float attackPower, AttackDescription description)
    {
        base.Init(attackPower, description);
        description.DistanceAttackComponent?.Init(this);
    }

    public override void Attack(IReadOnlyList<Healthable> allEnemies)
    {
        if (allEnemies.Count == 0)
            return;
        _allEnemies.Clear();
        _allEnemies.AddRange(allEnemies);
        InAttackNow = GetContacts().Count > 0 && (allEnemies.Count > 1 || allEnemies[0].HealthComponent.IsAlive);
        if (Stays && InAttackNow && !FirstAttack)
            StoppedFreeze();
    }

    /// <summary>Lets out one of the kind that it brings, in its own skin.</summary>
    public void SpawnEnemiesManually(Vector2 spawnPos) => ManuallySpawnEnemyCallback?.Invoke(SpawnEnemyIndex, spawnPos, CurrentSkinIndex);

    protected virtual void StoppedFreeze() => StayForGood();
}

/// <summary>Stops only sideways, so that several stand on each other and drop when the lowest falls.</summary>
public sealed class ShootableStoppableXEnemyAttacker : ShootableEnemyAttacker
{
    protected override void StoppedFreeze() => StayForGood(Freeze.X);
}

/// <summary>The ranged part of an attack, on the look; its attack clip sets it off.</summary>
public abstract class EnemyDistanceAttackComponent : Component
{
    protected ShootableEnemyAttacker ShootableAttacker { get; private set; } = null!;

    public virtual void Init(ShootableEnemyAttacker shootableAttacker) => ShootableAttacker = shootableAttacker;

    public abstract void ShotEvent();
}
