using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Once the tower is in range, each flash of its beam strikes any of the targets, however far that is.</summary>
public sealed class MedusaEnemyAttacker : EnemyAttacker
{
    private readonly List<Healthable> _enemiesList = new(7);

    private Healthable? _target;

    /// <summary>Neither a stun nor the end of the fight holds it.</summary>
    public bool CanStrike => CanAttack && !IsPlayerDead;

    private EnemyDistanceMedusaAttackComponent? Beam => Description.MedusaAttackComponent;

    public override void Init(float attackPower, AttackDescription description)
    {
        base.Init(attackPower, description);
        Enemy.OnAttackReset += ResetAttack;
        Enemy.OnDied += ResetAttack;
        Beam?.Init(this);
    }

    public override void Attack(IReadOnlyList<Healthable> allEnemies)
    {
        _enemiesList.Clear();
        _enemiesList.AddRange(allEnemies);
        if (_target == null)
        {
            InAttackNow = false;
            if (GetContacts().Count > 0)
                ChangeRandomTarget();
        }
        else if (_target.HealthComponent.IsAlive && CanStrike)
        {
            Beam?.SetTarget(_target);
        }
        else
        {
            _target = null;
        }
    }

    /// <summary>False if there was nobody to strike.</summary>
    public bool DealDamage()
    {
        ChangeRandomTarget();
        if (_target == null)
            return false;
        PlaySound();
        Hit(_target);
        return true;
    }

    private void ChangeRandomTarget()
    {
        _target = _enemiesList.Count == 0 ? null : _enemiesList[RandomExtensions.GetRandom(0, _enemiesList.Count - 1)];
        InAttackNow = _target != null;
        if (_target != null)
            Beam?.SetTarget(_target);
    }
}
