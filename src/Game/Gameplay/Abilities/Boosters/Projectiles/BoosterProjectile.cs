using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Something that a booster throws. It hits each enemy in its way once, and is gone after its time at the latest.</summary>
public abstract class BoosterProjectile : Component, IFixedUpdate
{
    private readonly HashSet<Healthable> _alreadyDamaged = [];

    public float TimeToDestroy { get; init; } = 2;

    /// <summary>A trigger.</summary>
    public required Collider AttackArea { get; init; }

    /// <summary>What is seen on an enemy who is hit.</summary>
    public WeaponAttackEffectComponent? EffectComponent { get; init; }

    protected BoosterDamageData DamageData { get; private set; } = null!;

    /// <summary>What its traces on the road hang on.</summary>
    protected Node? RoadEffectsParent { get; private set; }

    /// <summary>What buffs do to an enemy who is hit, by their identifiers.</summary>
    protected IReadOnlyDictionary<int, Action<Healthable>> Buffs { get; private set; } = null!;

    /// <summary>Whether it ends on the road.</summary>
    protected virtual bool StopsAtRoad => false;

    /// <summary>Right after it was made. It flies to its right.</summary>
    public void Init(BoosterDamageData damageData, Node? roadEffectsParent, IReadOnlyDictionary<int, Action<Healthable>>? buffs = null) =>
        (DamageData, RoadEffectsParent, Buffs) = (damageData, roadEffectsParent, buffs ?? new Dictionary<int, Action<Healthable>>());

    /// <summary>It goes with the road over which it flies, or it would burst on the home screen.</summary>
    public void FixedUpdate()
    {
        if (RoadEffectsParent is { IsGone: true })
            Node.Destroy();
        else
            HitWhatIsNear();
    }

    protected override void OnStart() => StartRoutine(Live());

    protected virtual void StartMove()
    {
    }

    /// <summary>When its time is over.</summary>
    protected virtual void ForceDestroy() => Node.Destroy();

    /// <summary>Before the damage of a hit.</summary>
    protected virtual void AddDamageLogicTo(Healthable enemy)
    {
        foreach (var buff in Buffs.Values)
            buff(enemy);
    }

    /// <summary>Whether it ends in an enemy whom it has hit.</summary>
    protected virtual bool StopsAt(Healthable enemy) => false;

    /// <summary>Where it ends before its time.</summary>
    protected virtual void Burst() => Node.Destroy();

    protected void HitWhatIsNear()
    {
        var lists = World.Physics.SpareLists;
        var near = lists.Take();
        AttackArea.Overlap(ContactFilter.Everything, near);
        foreach (var collider in near)
        {
            if (!Meet(collider))
                continue;
            AttackArea.Enabled = false;
            Burst();
            break;
        }
        lists.Return(near);
    }

    /// <summary>True if the flight ends here.</summary>
    private bool Meet(Collider collider)
    {
        if (GameplayTools.GetEnemyHealthableByCollider(collider) is not { } enemy)
            return StopsAtRoad && collider.Node.Tag == PlayerTags.MiddleRoad;
        if (!_alreadyDamaged.Add(enemy))
            return false;
        AddDamageLogicTo(enemy);
        enemy.TakeDamage(DamageData);
        EffectComponent?.Attack(enemy);
        return StopsAt(enemy);
    }

    private IEnumerator<Pause> Live()
    {
        StartMove();
        yield return Pause.Seconds(TimeToDestroy);
        ForceDestroy();
    }
}
