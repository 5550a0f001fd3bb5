/*
 * Flies a pooled shot from one push and ends it on a hit or when its time runs out. OnCreate
 * builds one hit check that serves all flights of the shot; Init and FixedUpdate run it, and it
 * calls back into OnBulletDealDamageInRigidbody or OnGroundHit. Subclasses decide there what an
 * enemy suffers and whether the shot ends. SetPool must come before the first flight, as
 * ForceDestroy only hands the shot back to its pool, and OnRelease marks it as released.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Pools;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Weapons;

/// <summary>A flying shot. One push sends it off; at each physics step it looks whether it has met something.</summary>
public abstract class BaseBullet : Component, IPoolable<BaseBullet>, IFixedUpdate
{
    [Inject] private readonly IEffectsService _effectsService = null!;

    private SceneObjectPool<BaseBullet>? _pool;
    private IDealDamageInRigidbody _attack = null!;
    private EffectsHolder? _effectsParent;
    private float _timeLeft;
    private bool _isReleased;

    public EffectName OnBulletHitGroundEffectUpperName { get; init; }

    public EffectName OnBulletHitGroundEffectBottomName { get; init; }

    public EffectName OnBulletHitEnemyEffectName { get; init; }

    /// <summary>Seconds after which it is gone, if it met nothing.</summary>
    public float LifeTime { get; init; } = 2;

    protected IEffectsService EffectsService => _effectsService;

    protected Body Rigidbody { get; private set; } = null!;

    /// <summary>None for an enemy's shot.</summary>
    protected Weapon? Weapon { get; private set; }

    protected DamageData DamageData { get; private set; } = null!;

    protected virtual WeaponLayersType Layers => WeaponLayersType.enemyWithRoads;

    /// <summary>Sends it off, unless it hits something right here.</summary>
    public virtual void Init(Weapon? weapon, float speed, Vector2 dir, EffectsHolder? effectsParent, DamageData damageData)
    {
        (Weapon, DamageData, _effectsParent) = (weapon, damageData, effectsParent);
        // Cleared before the hit check, so that a release during it can be seen below.
        _isReleased = false;
        _attack.DealDamage();
        if (_isReleased)
            return;
        Rigidbody.AddImpulse(dir * speed);
        _timeLeft = LifeTime;
    }

    public void FixedUpdate()
    {
        _attack.DealDamage();
        _timeLeft -= Clock.StepLength;
        // The hit check may have released the shot in this same step; without the flag it would go
        // back to the pool twice.
        if (_timeLeft <= 0 && !_isReleased)
            ForceDestroy();
    }

    public void SetPool(SceneObjectPool<BaseBullet> pool) => _pool = pool;

    public virtual void OnRelease()
    {
        _isReleased = true;
        // Stopped here because Init adds its impulse to whatever velocity the body still has.
        Rigidbody.Velocity = Vector2.Zero;
    }

    public void ForceDestroy() => _pool?.Release(this);

    protected override void OnCreate()
    {
        Rigidbody = Node.Need<Body>();
        // Comes after Rigidbody is set, because the check is built around it.
        _attack = CreateHitCheck();
    }

    protected virtual IDealDamageInRigidbody CreateHitCheck() =>
        new DealDamageInRigidbodyForBullet(Rigidbody, Layers, OnBulletDealDamageInRigidbody, OnGroundHit);

    protected abstract void OnBulletDealDamageInRigidbody(Healthable enemy);

    /// <summary>
    /// Only plays the effect; the caller must end the shot itself, as Bullet does.
    /// </summary>
    protected virtual void OnEnemyHit()
    {
        if (_effectsService.GetEffect(OnBulletHitEnemyEffectName) is not { } effect)
            return;
        effect.Node.Position = Node.Position;
        effect.Node.Rotation = Node.Rotation;
        effect.Play();
    }

    protected virtual void OnGroundHit()
    {
        PlayOnRoad(OnBulletHitGroundEffectBottomName, Node.Position);
        PlayOnRoad(OnBulletHitGroundEffectUpperName, Node.Position);
        ForceDestroy();
    }

    protected void PlayOnRoad(EffectName effectName, Vector2 place)
    {
        if (_effectsService.GetEffect(effectName) is not { } effect)
            return;
        // Without a holder the effect keeps the parent it has.
        if (_effectsParent != null)
            effect.Node.SetParent(_effectsParent.RoadHitBulletEffectRoot);
        effect.Node.Position = place;
        effect.Play();
    }
}
