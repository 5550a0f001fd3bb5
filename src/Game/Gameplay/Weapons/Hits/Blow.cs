using Zorvel.Data;
using Zorvel.Framework.Pools;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>One hit all around, which may also push away what stands there.</summary>
public sealed class Blow : Component, IPoolable<Blow>
{
    private const float PushForce = 1000;
    private const float PushSeconds = 0.2f;
    private const float SecondsToVanish = 2;

    private readonly List<Collider> _contactResults = [];
    private SceneObjectPool<Blow> _pool = null!;

    /// <summary>A trigger, like the one of the push.</summary>
    public required CircleCollider AttackCollider { get; init; }

    public required CircleCollider PushCollider { get; init; }

    /// <summary>Beside the collider of the push, on an object that is off.</summary>
    public required AreaForce PushEffector { get; init; }

    /// <summary>Strikes at once. All enemies get the same record, so the hit is critical for all or none.</summary>
    public void Init(DamageData damageData, float pushPower = 0, float attackRadius = 0.8f, float pushRadius = 1.5f)
    {
        Damage(damageData, attackRadius);
        if (pushPower > 0)
            StartRoutine(Push(pushPower, pushRadius));
        StartRoutine(Vanish());
    }

    public void SetPool(SceneObjectPool<Blow> pool) => _pool = pool;

    private IEnumerator<Pause> Vanish()
    {
        yield return Pause.Seconds(SecondsToVanish);
        _pool.Release(this);
    }

    private void Damage(DamageData damageData, float attackRadius)
    {
        if (damageData.Damage <= 0)
            return;
        AttackCollider.Radius = attackRadius;
        AttackCollider.Overlap(ContactFilter.Everything, _contactResults);
        foreach (var collider in _contactResults)
            GameplayTools.GetEnemyHealthableByCollider(collider)?.TakeDamage(damageData);
    }

    private IEnumerator<Pause> Push(float pushPower, float pushRadius)
    {
        PushCollider.Radius = pushRadius;
        PushEffector.Force = pushPower * PushForce;
        PushEffector.Node.SetActive(true);
        yield return Pause.Seconds(PushSeconds);
        PushEffector.Node.SetActive(false);
    }
}
