using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Weapons;

/// <summary>The plasma gun's ball: it passes through the enemies and bursts on the road.</summary>
public sealed class PlasmaBullet : PlasmaGunBullet
{
    private const float BurstPart = 0.8f;
    private const float PushRadius = 1.5f;

    /// <summary>How far below its middle the ball touches the road.</summary>
    private const float Underside = 0.33f;

    /// <summary>How far below the ball it bursts.</summary>
    private const float BurstDepth = 0.25f;

    [Inject] private readonly IBulletsService _bulletsService = null!;

    private bool _isGrounded;

    public float BulletExplosionRadius { get; init; } = 1;

    public required Node View { get; init; }

    public required Template OnBulletHitBlow { get; init; }

    public required IReadOnlyList<ParticleSystem> TrailParticles { get; init; }

    /// <summary>Seconds for which it stays after the burst, so that its trail can fade.</summary>
    public float DestroyDelay { get; init; } = 0.6f;

    private Vector2 EffectPoint => Node.Position with
    {
        Y = Math.Clamp(Node.Position.Y, WorldConstants.FrontRoadExplosionY, WorldConstants.TopRoadYForBlow) - BurstDepth,
    };

    /// <summary>The splash lies among the enemies of the road that was hit.</summary>
    private int SplashOrder => (Node.Position.Y - Underside) switch
    {
        < WorldConstants.Road2PosY => OrderInLayerConstants.EffectsOnRoad1,
        < WorldConstants.Road3PosY => OrderInLayerConstants.EffectsOnRoad2,
        _ => OrderInLayerConstants.EffectsOnRoad3,
    };

    public override void OnRelease()
    {
        ViewSetActive(true);
        base.OnRelease();
    }

    protected override IDealDamageInRigidbody CreateHitCheck() =>
        new DealDamageInRigidbodyForPlasmaball(Rigidbody, Layers, OnBulletDealDamageInRigidbody, OnGroundHit);

    protected override void OnGroundHit()
    {
        if (_isGrounded)
            return;
        _bulletsService.Get<Blow>(OnBulletHitBlow, EffectPoint)
            .Init(new DamageData(Weapon!.CurrentAttackPower, DamageType.AOE), 0, BulletExplosionRadius * BurstPart, PushRadius);
        PlayOnRoad(OnBulletHitGroundEffectBottomName, EffectPoint);
        Splash();
        ViewSetActive(false);
        foreach (var particles in TrailParticles)
            particles.Stop();
        StartRoutine(Vanish());
    }

    private void Splash()
    {
        if (EffectsService.GetEffect(OnBulletHitGroundEffectUpperName) is not { } effect)
            return;
        effect.Node.Need<SortingGroup>().Order = SplashOrder;
        effect.Node.Position = Node.Position;
        effect.Play();
    }

    private IEnumerator<Pause> Vanish()
    {
        yield return Pause.Seconds(DestroyDelay);
        ForceDestroy();
    }

    private void ViewSetActive(bool state)
    {
        View.SetActive(state);
        _isGrounded = !state;
        Rigidbody.IsSimulated = state;
    }
}

/// <summary>A bullet that flies on through all enemies and hits each of them once.</summary>
public class PlasmaGunBullet : BaseBullet
{
    private readonly List<Healthable> _passedEnemies = new(20);

    public override void OnRelease()
    {
        base.OnRelease();
        _passedEnemies.Clear();
    }

    protected override void OnBulletDealDamageInRigidbody(Healthable enemy)
    {
        if (_passedEnemies.Contains(enemy))
            return;
        _passedEnemies.Add(enemy);
        DamageData.DamagePosition = Node.Position;
        if (Exists(Weapon))
            Weapon.ApplyBuffTo(enemy);
        enemy.TakeDamage(DamageData);
        OnEnemyHit();
    }
}

/// <summary>A ball meets all the enemies that it overlaps, and after them any road, however flat it flies.</summary>
public sealed class DealDamageInRigidbodyForPlasmaball(
    Body rigidbody, WeaponLayersType layersType, Action<Healthable> weaponDealDamage, Action onContactGround)
    : IDealDamageInRigidbody
{
    private readonly ContactFilter _weaponContactFilter = WeaponContactFilter.For(layersType);
    private readonly List<Collider> _contactResults = [];

    public void DealDamage()
    {
        rigidbody.Overlap(_weaponContactFilter, _contactResults);
        foreach (var collider in _contactResults)
        {
            if (GameplayTools.GetHealthableByCollider(collider) is { } enemy)
                weaponDealDamage(enemy);
        }
        if (_contactResults.Exists(static collider => collider.Node.Tag is PlayerTags.BottomRoad or PlayerTags.MiddleRoad or PlayerTags.UpperRoad))
            onContactGround();
    }
}
