using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Fires one bullet, straight or in an arc, at any of the lower targets.</summary>
public class EnemyDistanceShotAttackComponent : EnemyDistanceAttackComponent, IUsesPools, IUpdate
{
    private const float AimHeight = 0.6f;
    private const float AimScatter = 0.3f;
    private const float LargestScale = 1.2f;
    private const int BeforeShooter = 200;

    [Inject] private readonly IAudioService _audioService = null!;
    [Inject] private readonly IBulletsPoolService _bulletsPoolService = null!;

    /// <summary>For each bullet that leaves.</summary>
    public event Action? Fired;

    /// <summary>With an <see cref="EnemyBullet"/>.</summary>
    public required Template EnemyShotPrefab { get; init; }

    public required HitEffect OnHeroHitEffect { get; init; }

    public required HitEffect OnRoadHitEffect { get; init; }

    /// <summary>The muzzle.</summary>
    public required Node ShotSourcePoint { get; init; }

    /// <summary>Follows the tower while that is in range.</summary>
    public GunAim? Gun { get; init; }

    public bool ParabolicTrajectory { get; set; }

    /// <summary>Of a straight shot.</summary>
    public float ShotVelocity { get; init; }

    /// <summary>It aims so far before its target.</summary>
    public float ShotRightOffset { get; init; }

    /// <summary>It aims only at so many targets from below.</summary>
    public int MaxShotHeight { get; init; } = 7;

    /// <summary>What its bullets look like, if not as they were made.</summary>
    public Sprite? ShotSprite { get; init; }

    /// <summary>What they lose on their way.</summary>
    public Sprite? MouthDropSprite { get; init; }

    public SoundType ShotSound { get; init; }

    IEnumerable<Template> IUsesPools.Bullets => [EnemyShotPrefab];

    IEnumerable<Template?> IUsesPools.Effects => [OnHeroHitEffect.Template, OnRoadHitEffect.Template];

    /// <summary>The middle one of all targets, for each of which the next shot may be meant.</summary>
    protected virtual Node? GunTarget =>
        ShootableAttacker is { InAttackNow: true, AllEnemies: { Count: > 0 } targets, Enemy.HealthComponent.IsAlive.Value: true } ? targets[targets.Count / 2].Node : null;

    public void Update() => Gun?.Target = GunTarget is { IsGone: false } target ? target.Position + new Vector2(0, AimHeight) : null;

    public override void ShotEvent()
    {
        if (!ShootableAttacker.CanShoot)
            return;
        var targets = ShootableAttacker.AllEnemies;
        var target = targets[RandomExtensions.GetRandom(0, Math.Min(targets.Count, MaxShotHeight) - 1)];
        var aim = target.Node.Position + new Vector2(ShotRightOffset, AimHeight) + AimScatter * RandomExtensions.InsideUnitCircle();
        var way = aim - ShotSourcePoint.Position;
        _audioService.PlaySound(ShotSound, at: Node);
        Fire(ShotSourcePoint.Position, ParabolicTrajectory ? Ballistics.Arc(way) : Ballistics.Straight(way, ShotVelocity));
    }

    protected void Fire(Vector2 from, Ballistics flight)
    {
        var bullet = _bulletsPoolService.GetBullet(EnemyShotPrefab);
        bullet.Node.Position = from;
        bullet.Node.LocalScale = new Vector2(RandomExtensions.GetRandom(1, LargestScale));
        SetShotEffectSprites(bullet);
        bullet.Init(GetBulletSetup(flight));
        World.Events.Add(ShootableAttacker.Node.Name, "shoots");
        Fired?.Invoke();
    }

    private void SetShotEffectSprites(EnemyBullet bullet)
    {
        if (ShotSprite != null)
            bullet.SetSpriteForBullet(ShotSprite);
        if (MouthDropSprite != null)
            bullet.SetSpriteForMouthDrops(MouthDropSprite);
    }

    private BulletSetup GetBulletSetup(Ballistics flight) => new()
    {
        AttackPower = ShootableAttacker.AttackPower,
        Speed = flight.Speed,
        Dir = flight.Dir,
        GravityScale = flight.GravityScale,
        SortingOrder = ShootableAttacker.SortingOrder + BeforeShooter,
        ContactFilter = ShootableAttacker.ContactFilter,
        OnHeroHitEffect = OnHeroHitEffect,
        OnRoadHitEffect = OnRoadHitEffect,
    };
}

/// <summary>How a shot must leave to come down on a point.</summary>
public readonly record struct Ballistics(Vector2 Dir, float Speed, float GravityScale)
{
    private const float Gravity = 9.81f;
    private const float LeastAngle = 20;
    private const float MostAngle = 75;
    private const float MostSpeed = 15;

    /// <summary>An arc is flown so much faster than a stone would fly it.</summary>
    private const float Haste = 1.2f;

    /// <param name="way">From the muzzle to the point.</param>
    /// <param name="speed">Units a second.</param>
    public static Ballistics Straight(Vector2 way, float speed) => new(way.Length() > 1e-5f ? Vector2.Normalize(way) : Vector2.Zero, speed, 0);

    /// <summary>Always to the left; the steeper the way, up or down, the higher the arc. Long throws fall short.</summary>
    public static Ballistics Arc(Vector2 way)
    {
        var slope = way == Vector2.Zero ? 0 : MathF.Abs(Angles.Of(-way));
        var (sin, cos) = MathF.SinCos(Math.Clamp(slope + LeastAngle, LeastAngle, MostAngle) * Angles.ToRadians);
        var speed = MathF.Sqrt(MathF.Abs(Gravity * way.X * way.X / (2 * cos * cos * (way.Y + way.X * sin / cos))));
        return new Ballistics(new Vector2(-cos, sin), float.IsNaN(speed) ? 0 : MathF.Min(Haste * speed, MostSpeed), Haste * Haste);
    }
}
