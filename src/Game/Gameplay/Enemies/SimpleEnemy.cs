using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Enemies;

/// <summary>
/// A regular enemy: a body with health whose mover, attacker and animator stand beside it, and whose
/// <see cref="Enemies.WarriorVariant"/> hangs below it.
/// </summary>
public sealed class SimpleEnemy : Healthable, IDamageNumberSource
{
    private const int FramesBetweenNumbers = 20;
    private const float SecondsToChangeRoad = 0.8f;
    private const float LandedHeight = 0.5f;
    private const float CheerDistance = 3.6f;

    private Hold _holds;
    private bool _isCheering;

    /// <summary>When attacks are called off.</summary>
    public event Action? OnAttackReset;

    public EnemyConfig EnemyConfig { get; set; } = null!;

    public WarriorVariant WarriorVariant { get; set; } = null!;

    /// <summary>The higher, the farther back it is drawn.</summary>
    public int RoadNumber { get; set; }

    /// <summary>The surface of its road.</summary>
    public float GroundHeight { get; private set; }

    /// <summary>How long its corpse stays.</summary>
    public float TimeToDestroyAfterDeath { get; set; }

    /// <summary>Its place among the living before they were last sorted.</summary>
    internal int SortingPlace { get; set; }

    /// <summary>Handed on to those that come out of it at its death.</summary>
    public int CurrentSkin { get; set; }

    public required EnemyMover Mover { get; set; }

    /// <summary>Takes over when it loses its wings or the like.</summary>
    public EnemyMover? AlternativeEnemyMover { get; set; }

    /// <summary>Known to those that may change their road.</summary>
    public RoadsHolder? RoadsHolder { get; set; }

    /// <summary>A part, such as a shield, that takes its share of the damage.</summary>
    public Healthable? LinkedHealthable { get; set; }

    public EnemyAnimator EnemyAnimator => field ??= Node.Need<EnemyAnimator>();

    public EnemyAttacker EnemyAttacker => field ??= Node.Need<EnemyAttacker>();

    public EntityDeathEffect? DeathEffect => Get<EntityDeathEffect>();

    public DamageNumberEffect DamageNumberEffect => field ??= new DamageNumberEffect(this, FramesBetweenNumbers);

    private bool SharesDamage =>
        EnemyConfig.EnemyParameters.LinkedHealthTransferPercent > 0 && LinkedHealthable is { HealthComponent.IsAlive.Value: true };

    /// <summary>In the common rhythm of all enemies.</summary>
    /// <param name="allEnemies">The blocks of the tower from below, then the hero while he lives.</param>
    public void AttackCheck(IReadOnlyList<Healthable> allEnemies)
    {
        if (!HealthComponent.IsAlive || !EnemyAttacker.CanAttack)
            return;
        EnemyAttacker.Attack(allEnemies);
        Mover.SetPlayer(allEnemies);
        EnemyAnimator.SetAttackBoolean(EnemyAttacker.InAttackNow);
    }

    /// <summary>Once a physics step.</summary>
    public void Move()
    {
        if (!HealthComponent.IsAlive)
            return;
        EnemyAnimator.SetMove(Mover.GetVelocityForAnimator());
        if (!Mover.IsStunned && !Mover.IsStopper)
            Mover.Move(EnemyAttacker.InAttackNow);
    }

    public override void TakeDamage(DamageData damageData)
    {
        if (damageData.IsForcedKill || !SharesDamage)
            base.TakeDamage(damageData);
        else if (damageData.CurrentDamageType == DamageType.AOE)
            return;
        else
            TakeSplittedDamage(damageData);
        DamageNumberEffect.Handle(damageData);
        if (HealthComponent.IsAlive)
            EnemyAnimator.GetDamage();
    }

    /// <summary>Takes away its steps and its attack, or gives them back.</summary>
    public void SetHeld(Hold hold, bool isHeld)
    {
        _holds = isHeld ? _holds | hold : _holds & ~hold;
        EnemyAttacker.CanAttack = _holds == Hold.None;
        Mover.IsStunned = _holds != Hold.None;
        if (isHeld)
            Mover.Stop();
    }

    /// <summary>Stands like a statue, or goes on; who is stunned or frozen stays so.</summary>
    public void HoldBreath(bool isHeld)
    {
        if ((_holds & ~Hold.Breath) == Hold.None)
            EnemyAnimator.Anim.Speed = isHeld ? 0 : 1;
        SetHeld(Hold.Breath, isHeld);
    }

    /// <summary>Who walks stops for it; who flies cheers on the wing.</summary>
    public void CheerIfNear(Vector2 fallenHero)
    {
        if (_isCheering || _holds != Hold.None || MathF.Abs(Node.Position.X - fallenHero.X) > CheerDistance)
            return;
        _isCheering = true;
        EnemyAnimator.Cheer();
        if (Mover is EnemyWalker)
            SetHeld(Hold.Joy, true);
    }

    public void ResetAttack()
    {
        EnemyAnimator.SetAttackBoolean(false);
        EnemyAttacker.InAttackNow = false;
        OnAttackReset?.Invoke();
    }

    public void SetSortingOrder(int order)
    {
        Get<SortingGroupComponent>()?.SetSortingOrder(order);
        HealthView.HealthBar?.SetSortingOrder(order + OrderInLayerConstants.HealthBars);
    }

    /// <summary>Puts all of it onto a road.</summary>
    public void UpdateLayer(Road road)
    {
        GroundHeight = road.TopYPoint;
        UpdateLayer(Node, road.EnemyLayerID);
    }

    /// <summary>What flew comes down and walks on, or the like.</summary>
    public void TryChangeMovementType(bool climbPossibility, int linearDrag, RoadType newRoadType)
    {
        if (AlternativeEnemyMover is not { } next || RoadsHolder == null)
            return;
        next.ClimbPossibility(climbPossibility);
        next.Body.Drag = linearDrag;
        next.TakeOver(Mover, WarriorVariant.MainCollider);
        var road = RoadsHolder.GetRoadByType(newRoadType);
        ChangeLayerLater(road).Forget();
        Mover.StopRoutines();
        Mover.Stop();
        Mover.Destroy();
        Mover = next;
        AlternativeEnemyMover = null;
        RoadNumber = road.RoadNumber;
    }

    protected override void DiedAction(DamageData lastDamageData)
    {
        base.DiedAction(lastDamageData);
        if (_holds.HasFlag(Hold.Breath))
            HoldBreath(false);
        Mover.OnDeath();
        EnemyAnimator.Death();
        if (LinkedHealthable is { HealthComponent.IsAlive.Value: true })
            LinkedHealthable.ForceKill();
        if (DamageColliderComponent.DamageCollider is { } collider)
            collider.Enabled = false;
        Get<LongDamageEffectComponent>()?.Cleanup();
        Node.Destroy(TimeToDestroyAfterDeath);
    }

    private static void UpdateLayer(Node node, int layer)
    {
        node.Layer = layer;
        if (node.Tag != PlayerTags.Unflashable)
            node.Tag = PlayerTags.Enemy;
        foreach (var child in node.Children)
            UpdateLayer(child, layer);
    }

    private void TakeSplittedDamage(DamageData damageData)
    {
        var own = damageData.Damage * (100 - EnemyConfig.EnemyParameters.LinkedHealthTransferPercent) / 100;
        base.TakeDamage(new DamageData(own, DamageType.None));
        LinkedHealthable!.TakeDamage(new DamageData(damageData.Damage - own, DamageType.None));
    }

    /// <summary>Not before it is down: those on a road would land on the lid that keeps them below the hero.</summary>
    private async Task ChangeLayerLater(Road road)
    {
        await World.Waits.Seconds(SecondsToChangeRoad, DestroyToken);
        await World.Waits.While(() => Node.Position.Y > road.TopYPoint + LandedHeight, DestroyToken);
        UpdateLayer(road);
    }
}

/// <summary>What keeps an enemy where it is; it is free when the last of them has ended.</summary>
[Flags]
public enum Hold
{
    None = 0,
    Stun = 1,
    Ice = 2,
    Breath = 4,
    Joy = 8,
}

/// <summary>Draws lower enemies over higher ones, and whole roads behind others.</summary>
public static class EnemySorting
{
    private static readonly Comparison<SimpleEnemy> HighestFirst = static (a, b) =>
        DepthOf(b).CompareTo(DepthOf(a)) is var order and not 0 ? order : a.SortingPlace.CompareTo(b.SortingPlace);

    /// <summary>Brings the enemies into their order; those of one height keep theirs.</summary>
    public static void SetSortingOrder(this List<SimpleEnemy> enemies)
    {
        for (var i = 0; i < enemies.Count; i++)
            enemies[i].SortingPlace = i;
        enemies.Sort(HighestFirst);
        for (var i = 0; i < enemies.Count; i++)
        {
            var road = enemies[i].RoadNumber * OrderInLayerConstants.EnemiesStep;
            enemies[i].SetSortingOrder(OrderInLayerConstants.EnemiesDefaultLayer - road + i);
        }
    }

    private static float DepthOf(SimpleEnemy enemy) => enemy.DamageColliderComponent.DamageableTransform.Position.Y;
}
