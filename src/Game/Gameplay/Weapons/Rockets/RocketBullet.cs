/*
 * Carries a pooled rocket from launch to blast and back to its pool. Initialize comes first, then
 * StartStrategy, which needs the target and launcher stored there. FixedUpdate turns the rocket
 * and looks for a hit until Blow deals the damage and calls OnCompleted. That ends the flight and
 * starts Vanish, which releases the rocket once its exhaust has faded. Expire is the other way to
 * OnCompleted, by time alone.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Pools;
using Zorvel.Gameplay.Combat;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Weapons;

/// <summary>One rocket. It explodes at the first enemy, on the road or at the end of its path, and hurts all around.</summary>
public sealed class RocketBullet : Component, IPoolable<RocketBullet>, IFixedUpdate
{
    /// <summary>
    /// Counted from Initialize. A default flight that misses strays for 10 s after its curve, so
    /// this limit ends it first.
    /// </summary>
    private const float LifeTime = 10;
    private const float HitRadius = 0.2f;
    private const float SmallestEffect = 0.5f;
    private const float LargestEffect = 1.5f;
    private const float SecondsForExhaustToFade = 3;

    private readonly ContactFilter _filter = WeaponContactFilter.For(WeaponLayersType.enemyWithBottomRoads);
    /// <summary>
    /// Shared by CheckHit and CheckBlow; each query replaces what the last one found.
    /// </summary>
    private readonly List<Collider> _contactResults = [];

    [Inject] private readonly IEffectsService _effectsService = null!;

    private SceneObjectPool<RocketBullet> _pool = null!;
    private RocketWeapon _rocketWeapon = null!;
    private Func<Vector2> _target = null!;
    private RocketFlight? _currentStrategy;
    private float _currentAttackRadius;
    private float _effectSize;

    /// <summary>Seconds for each unit of the way to an enemy.</summary>
    public float Duration { get; init; } = 0.085f;

    /// <summary>How far it flies straight on before it bends to its enemy, as a part of the distance.</summary>
    public float CurveStrength { get; init; } = 0.5f;

    public RocketBoosterLegs BoosterLegs { get; init; } = new();

    /// <summary>All that is seen of it but the exhaust.</summary>
    public required Node Content { get; init; }

    public required IReadOnlyList<ParticleSystem> FlyParticles { get; init; }

    public required EffectName OnHitGroundEffectName { get; init; }

    public required EffectName OnBlowEffectName { get; init; }

    /// <summary>When it has exploded.</summary>
    public Action<RocketBullet>? OnCompleteCallback { get; set; }

    /// <summary>What it does to each enemy in its blast, if not the launcher's usual hit.</summary>
    public Action<Healthable, DamageData>? OnEnemyHitCallback { get; set; }

    /// <summary>One for all in the blast.</summary>
    public DamageData DamageData { get; private set; } = null!;

    /// <param name="target">Asked whenever a leg of the flight begins.</param>
    public void Initialize(Func<Vector2> target, RocketWeapon rocketWeapon, DamageData damageDataForRocket)
    {
        (_target, _rocketWeapon, DamageData) = (target, rocketWeapon, damageDataForRocket);
        _currentAttackRadius = rocketWeapon.RocketStats.AttackRadius;
        // Limits only the look: a multiplier of 2 shows an effect of size 1.5, while the blast
        // keeps its full radius.
        _effectSize = Math.Clamp(rocketWeapon.RocketStats.RadiusMultiplier, SmallestEffect, LargestEffect);
        StartRoutine(Expire());
    }

    /// <summary>
    /// The flight starts from the rocket's present position, so place it before this call. The
    /// launcher's TowerTransform must not be null here.
    /// </summary>
    public void StartStrategy(RocketFlightStrategy strategy)
    {
        var data = new RocketTrajectoryBuilderData(this, _target, _rocketWeapon.TowerTransform!, _rocketWeapon.SpawnPoint);
        _currentStrategy = RocketBulletStrategyResolver.Resolve(strategy, data);
        _currentStrategy.StartMove();
    }

    public void SetPool(SceneObjectPool<RocketBullet> pool) => _pool = pool;

    /// <summary>
    /// Shows the content that OnCompleted hid, ready for the next launch, and drops the callbacks
    /// so that they can't fire for another owner.
    /// </summary>
    public void OnRelease()
    {
        (_rocketWeapon, _target, OnCompleteCallback, OnEnemyHitCallback) = (null!, null!, null, null);
        Content.SetActive(true);
    }

    public void FixedUpdate()
    {
        // Null before the launch and after the blast, so a rocket whose exhaust is still fading
        // can't explode again.
        if (_currentStrategy == null)
            return;
        _currentStrategy.Update();
        if (CheckHit() || _currentStrategy.IsCompleted)
            Blow();
    }

    /// <summary>
    /// Enemies are dealt with first, so OnCompleteCallback runs after the blast has done its work.
    /// Expire skips this method and so hurts nobody.
    /// </summary>
    private void Blow()
    {
        CheckBlow();
        OnCompleted();
    }

    private IEnumerator<Pause> Expire()
    {
        yield return Pause.Seconds(LifeTime);
        OnCompleted();
    }

    private bool CheckHit()
    {
        World.Physics.OverlapCircle(Node.Position, HitRadius, _filter, _contactResults);
        // Anything in the filter without the enemy tag, such as the road, sets the rocket off. A
        // collider with the tag does so only if a Healthable belongs to it.
        return _contactResults.Exists(static collider =>
            collider.Node.Tag != PlayerTags.Enemy || GameplayTools.GetEnemyHealthableByCollider(collider) != null);
    }

    private void CheckBlow()
    {
        World.Physics.OverlapCircle(Node.Position, _currentAttackRadius, _filter, _contactResults);
        // A callback replaces DealDamage entirely, so it has to set the damage position, apply
        // buffs and deal the damage itself if it wants them.
        var hit = OnEnemyHitCallback ?? DealDamage;
        foreach (var collider in _contactResults)
        {
            if (GameplayTools.GetEnemyHealthableByCollider(collider) is { } enemy)
                hit(enemy, DamageData);
        }
    }

    private void DealDamage(Healthable enemy, DamageData damageData)
    {
        damageData.DamagePosition = Node.Position;
        // The launcher may be gone while its rocket still flies; the buff is then left out, but
        // the damage is dealt.
        if (Exists(_rocketWeapon))
            _rocketWeapon.ApplyBuffTo(enemy);
        enemy.TakeDamage(damageData);
    }

    private void OnCompleted()
    {
        // Called while the launcher, the target and the rocket's position are all still in place,
        // since OnRelease clears the references only later.
        OnCompleteCallback?.Invoke(this);
        PlayExplosion();
        LeaveHole();
        foreach (var particles in FlyParticles)
            particles.Stop();
        Content.SetActive(false);
        _currentStrategy?.Stop();
        _currentStrategy = null;
        // Ends Expire, which would otherwise complete the rocket twice: after a blast at 8 s the
        // exhaust fades until 11 s, but the lifetime runs out at 10 s. Vanish must start after
        // this, or it would be stopped too.
        StopRoutines();
        StartRoutine(Vanish());
    }

    private IEnumerator<Pause> Vanish()
    {
        yield return Pause.Seconds(SecondsForExhaustToFade);
        _pool.Release(this);
    }

    private void PlayExplosion()
    {
        var name = Node.Position.Y < WorldConstants.TopRoadYForBlow ? OnHitGroundEffectName : OnBlowEffectName;
        if (_effectsService.GetEffect(name) is not { } effect)
            return;
        // Also to size 1: it may come from the pool as another launcher left it.
        effect.Get<EffectParticleSizeComponent>()?.Resize(_effectSize);
        effect.Node.Position = Node.Position;
        effect.Play();
    }

    private void LeaveHole()
    {
        // The height is tested first, so a blast too high for a hole doesn't ask the service for
        // one. A hole keeps the blast's X and lies at Y 0.
        if (Node.Position.Y >= WorldConstants.MaxExplosionYForRoadHole || _effectsService.GetEffect(EffectName.GrenadeHole) is not { } hole)
            return;
        hole.Node.SetParent(_rocketWeapon.RoadEffectsRoot);
        hole.Node.Position = Node.Position with { Y = 0 };
        hole.Play();
    }
}
