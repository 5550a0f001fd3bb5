using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Combat;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Fires salvos of rockets, each at an enemy picked by chance.</summary>
public sealed class RocketWeapon : BlockWeapon
{
    private const float ShortestFirstWait = 0.5f;
    private const float LongestFirstWait = 1;
    private const float SecondsBetweenRockets = 0.4f;

    /// <summary>From the tower: where a rocket goes whose enemy is dead.</summary>
    private static readonly Vector2 Ahead = new(5, 0);

    [Inject] private readonly IAudioService _audioService = null!;
    [Inject] private readonly IBulletsService _bulletsService = null!;

    private IReadOnlyList<Healthable> _targets = [];

    public override WeaponType WeaponType => WeaponType.Rocket;

    public required Node SpawnPoint { get; init; }

    /// <summary>Of a blast, before buffs.</summary>
    public required float StartRadius { get; init; }

    /// <summary>Of a salvo, before buffs.</summary>
    public required int StartRocketsCount { get; init; }

    public required RocketRotationComponent RotationComponent { get; init; }

    public required RocketWeaponViewComponent ViewComponent { get; init; }

    public required RocketBulletsHolder BulletsHolder { get; init; }

    /// <summary>What follows the blast of a salvo's rocket: nothing, until a buff says otherwise.</summary>
    public RocketSpawnNewAfterHitStrategy? HitStrategy { get; set; }

    public RocketSpecialStats RocketStats { get; private set; } = null!;

    /// <summary>What the holes in the road hang on.</summary>
    internal Node? RoadEffectsRoot => RoadEffectsParent?.RoadHitBulletEffectRoot;

    public override void InitAttack()
    {
        base.InitAttack();
        RocketStats = new RocketSpecialStats(StartRadius, StartRocketsCount);
        ViewComponent.Init();
    }

    /// <summary>One of its rockets, which hangs on the tower and ends with it.</summary>
    public RocketBullet GetRocket(Template rocket, Node spawnPoint) =>
        _bulletsService.Get<RocketBullet>(rocket, spawnPoint.Position, TowerTransform, spawnPoint.Rotation);

    public override void UpdateAvailableTargets(IReadOnlyList<Healthable> allEnemies) => _targets = allEnemies;

    public override void StartAttackFlow()
    {
        StopRoutines();
        StartRoutine(AttackFlow());
    }

    /// <summary>Rockets that are in the air fly on.</summary>
    public override void EndAttackFlow() => StopRoutines();

    public override void ForceDeactivate()
    {
        EndAttackFlow();
        ResetRotation();
    }

    public override void ResetRotation() => RotationComponent.ResetRotation();

    public void SpawnRocket(Healthable target)
    {
        _audioService.PlaySound(WeaponSoundType.RocketLaunch);
        var rocket = GetRocket(BulletsHolder.DefaultBullet, SpawnPoint);
        rocket.Initialize(() => GetTargetPoint(target), this, CreateDamageData(WeaponType));
        rocket.OnCompleteCallback = OnRocketComplete;
        rocket.StartStrategy(RocketFlightStrategy.DefaultFlight);
    }

    protected override void OnBoosterComponentStarted()
    {
        EndAttackFlow();
        UnifySpeed();
        RotationComponent.Enabled = false;
        RotationComponent.SetStartBoosterRotation();
    }

    protected override void OnBoosterComponentFinished()
    {
        ReturnBaseSpeed();
        ViewComponent.PlayReloadAnimation();
        InvokeActionAfterDelay(StartAttackFlow, WeaponStats.ReloadTime.Value);
        RotationComponent.Enabled = true;
    }

    private IEnumerator<Pause> AttackFlow()
    {
        yield return Pause.Seconds(RandomExtensions.GetRandom(ShortestFirstWait, LongestFirstWait));
        while (true)
        {
            for (var left = RocketStats.RollRocketsCount(); left > 0; left--)
            {
                yield return Pause.Seconds(GetRandomizedValue(SecondsBetweenRockets));
                if (_targets.Count > 0)
                    FireAt(_targets[RandomExtensions.GetRandom(0, _targets.Count - 1)]);
            }
            ViewComponent.PlayReloadAnimation();
            yield return Pause.Seconds(GetRandomizedValue(WeaponStats.ReloadTime.Value));
        }
    }

    private void FireAt(Healthable target)
    {
        RotationComponent.UpdateTarget(target);
        SetAnimatorParameterAttack(true);
        ViewComponent.PlayShotAnimation();
        SpawnRocket(target);
    }

    private Vector2 GetTargetPoint(Healthable target) =>
        target.IsLiving() ? target.DamageColliderComponent.Center : TowerTransform!.Position + Ahead;

    private void OnRocketComplete(RocketBullet bullet)
    {
        _audioService.PlaySound(WeaponSoundType.RocketExplosion, at: bullet.Node);
        HitStrategy?.OnHit(bullet);
    }
}

/// <summary>The numbers of a launcher that buffs change.</summary>
public sealed class RocketSpecialStats(float startRadius, int startRocketsCount)
{
    private float _chanceForAdditionalRocket = 1;
    private int _additionalRocketsCount;

    public float RadiusMultiplier { get; private set; } = 1;

    public float AttackRadius => startRadius * RadiusMultiplier;

    /// <summary>How many rockets the next salvo has.</summary>
    public int RollRocketsCount() => startRocketsCount + CalculateAdditionalRockets();

    public void ChangeRadius(float value) => RadiusMultiplier = value;

    /// <summary>In place of the chance so far.</summary>
    public void AddChanceForAdditionalRocket(float chance, int rocketCount) =>
        (_chanceForAdditionalRocket, _additionalRocketsCount) = (chance, rocketCount);

    private int CalculateAdditionalRockets() =>
        RandomExtensions.GetRandom(0f, 1f) <= _chanceForAdditionalRocket ? _additionalRocketsCount : 0;
}

/// <summary>The three rockets of a launcher: that of its salvos, that of its booster, and the small one that hops out of a blast.</summary>
public sealed record RocketBulletsHolder(Template DefaultBullet, Template BoosterBullet, Template NewBulletAfterHit);
