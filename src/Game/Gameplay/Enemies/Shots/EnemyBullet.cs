using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Pools;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Enemies;

/// <summary>An enemy's shot. It hurts the first target that it touches, bursts there or on the road, and returns to its pool.</summary>
public class EnemyBullet : Component, IPoolable<EnemyBullet>, IFixedUpdate, IUsesPools
{
    private readonly List<Collider> _contactResults = [];

    [Inject] private readonly IBulletsPoolService _bulletsPoolService = null!;

    private SceneObjectPool<EnemyBullet>? _pool;
    private BulletSetup _bulletSetup;
    private ContactFilter _contactFilter;
    private float _timeLeft;

    /// <summary>Seconds after which it is gone, if it met nothing.</summary>
    public float LifeTime { get; init; } = 3;

    /// <summary>What it hits with.</summary>
    public required BaseAttackAreaComponent AttackAreaComponent { get; init; }

    /// <summary>Its up points where the bullet flies.</summary>
    public required Node Heading { get; init; }

    public SpriteView? BulletView { get; init; }

    /// <summary>What it loses on its way.</summary>
    public IReadOnlyList<ParticleSystem> MouthDropsParticles { get; init; } = [];

    /// <summary>The effect of a hit moves on with the target.</summary>
    public bool IsEffectHasParent { get; init; }

    public virtual IEnumerable<Template?> Effects => [];

    protected DamageData DamageData { get; } = new(0, DamageType.DirectHit);

    protected IBulletsPoolService BulletsPoolService => _bulletsPoolService;

    private Body Body => field ??= Node.Need<Body>();

    /// <summary>Sends it off from where it stands.</summary>
    public void Init(in BulletSetup bulletSetup)
    {
        _bulletSetup = bulletSetup;
        DamageData.Damage = bulletSetup.AttackPower;
        Node.Need<SortingGroup>().Order = bulletSetup.SortingOrder + 1;
        _contactFilter = bulletSetup.ContactFilter with { Layers = bulletSetup.ContactFilter.Layers | LayerMask.Of(PlayerLayers.Road2) };
        AttackAreaComponent.Init();
        Body.GravityScale = bulletSetup.GravityScale;
        Body.Velocity = bulletSetup.Dir * bulletSetup.Speed;
        _timeLeft = LifeTime;
        FaceFlight();
        foreach (var drops in MouthDropsParticles)
            drops.Restart();
    }

    public void SetSpriteForBullet(Sprite bulletSprite) => BulletView?.Sprite = bulletSprite;

    public void SetSpriteForMouthDrops(Sprite dropSprite) => MouthDropsParticles.SetSprite(dropSprite);

    public void FixedUpdate()
    {
        FaceFlight();
        var box = AttackAreaComponent.GetArea;
        World.Physics.OverlapBox(box.Center, box.Size, 0, _contactFilter, _contactResults);
        _timeLeft -= Clock.StepLength;
        if (CheckContacts() || _timeLeft <= 0)
            TryToRelease();
    }

    public void SetPool(SceneObjectPool<EnemyBullet> pool) => _pool = pool;

    public void TryToRelease() => _pool?.Release(this);

    /// <param name="target">None on the road.</param>
    protected virtual void DealDamage(Healthable? target) => target?.TakeDamage(DamageData);

    private void FaceFlight()
    {
        if (Body.Velocity != Vector2.Zero)
            Heading.Up = Body.Velocity;
    }

    /// <summary>Whether it met something. The road doesn't keep it from a target that it touches too.</summary>
    private bool CheckContacts()
    {
        var isOnRoad = false;
        foreach (var contact in _contactResults)
        {
            if (GameplayTools.GetHealthableByCollider(contact) is { } target)
            {
                DealDamage(target);
                var carrier = IsEffectHasParent ? target.Node : null;
                _bulletSetup.OnHeroHitEffect?.Play(_bulletsPoolService, Node.Position, OrderInLayerConstants.EnemiesEffectsLayer, carrier);
                return true;
            }
            isOnRoad |= contact.Node.Tag == PlayerTags.MiddleRoad;
        }
        if (isOnRoad)
        {
            DealDamage(null);
            _bulletSetup.OnRoadHitEffect?.Play(_bulletsPoolService, Node.Position, OrderInLayerConstants.EnemyEffectsOnRoad);
        }
        return isOnRoad;
    }
}

/// <summary>All that a shooter tells his bullet.</summary>
public readonly record struct BulletSetup
{
    public required float AttackPower { get; init; }

    public required float Speed { get; init; }

    /// <summary>Of length 1, or zero.</summary>
    public required Vector2 Dir { get; init; }

    /// <summary>0 for a straight shot.</summary>
    public float GravityScale { get; init; }

    /// <summary>The bullet is drawn just before this.</summary>
    public int SortingOrder { get; init; }

    /// <summary>What it can hit, beside the road.</summary>
    public required ContactFilter ContactFilter { get; init; }

    public HitEffect? OnHeroHitEffect { get; init; }

    public HitEffect? OnRoadHitEffect { get; init; }
}
