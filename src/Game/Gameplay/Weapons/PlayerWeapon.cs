using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Towers;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Weapons;

/// <summary>The gun in the hero's hands. It aims at the nearest enemy, or where the player's finger points.</summary>
public sealed class PlayerWeapon : Weapon
{
    private const float SlowestPellet = 0.9f;
    private const float FastestPellet = 1.1f;
    private const float Scatter = 0.1f;

    [Inject] private readonly IAudioService _audioService = null!;
    [Inject] private readonly IBulletsService _bulletsService = null!;
    [Inject] private readonly PlayerDebug _playerDebug = null!;

    private bool _isPause = true;
    private bool _manualAttackNow;

    public PlayerWeaponType PlayerWeaponType { get; init; }

    /// <summary>What turns when he aims: the gun with both arms.</summary>
    public Node WeaponTransform => SmoothRotation.Node;

    public required SmoothRotation SmoothRotation { get; init; }

    public required Node BulletSpawnPos { get; init; }

    public required Template BulletTemplate { get; init; }

    public required PlayerAnimator PlayerAnimator { get; init; }

    /// <summary>Shows where the player aims.</summary>
    public required Node AreaView { get; init; }

    public float Speed { get; init; } = 24;

    public int BulletsToShoot { get; init; } = 6;

    /// <summary>While the tower stands before an enemy tower or a boss, he shoots at nothing else.</summary>
    public bool BigTargetOnScene { get; set; }

    protected override WeaponAnimator WeaponAnimator => PlayerAnimator;

    public override void InitAttack()
    {
        _isPause = _manualAttackNow = false;
        PlayerAnimator.OnAttackEventCalled += AttackEvent;
        _bulletsService.WarmUp(BulletTemplate, BulletsToShoot);
    }

    public override void UpdateAvailableTargets(IReadOnlyList<Healthable> allEnemies)
    {
        if (!_playerDebug.AutoAttackEnabled || _isPause || _manualAttackNow)
            return;
        SetAnimatorParameterAttack(true);
        SmoothRotation.SetTarget(FindTarget(allEnemies));
    }

    /// <summary>Lets the player aim himself as long as he touches the battle.</summary>
    public void ManualAttackState(bool state, Vector2 pos)
    {
        if (!_playerDebug.ManualAttackEnabled)
            return;
        _manualAttackNow = state && !_isPause;
        if (!_isPause)
            SetAimAreaState(_manualAttackNow);
        if (!_manualAttackNow)
            return;
        SmoothRotation.StopAiming();
        GameplayTools.RotateTowards(WeaponTransform, Clamp(pos), 0, float.MinValue, float.MaxValue);
    }

    public override void DeactivateWeaponAnimation()
    {
        base.DeactivateWeaponAnimation();
        ResetPlayer();
    }

    /// <summary>Puts the gun down until <see cref="ResumePlayer"/>.</summary>
    public void ResetPlayer()
    {
        SetAnimatorParameterAttack(false);
        _isPause = true;
        SetAimAreaState(false);
        SmoothRotation.DisableAiming();
    }

    public void ResumePlayer() => _isPause = false;

    public void SetAimAreaState(bool state) => AreaView.SetActive(state);

    /// <summary>He never shoots at his own feet or behind himself.</summary>
    private Vector2 Clamp(Vector2 pos) => pos with { X = MathF.Max(pos.X, Node.Position.X + 1) };

    private Healthable? FindTarget(IReadOnlyList<Healthable> allEnemies) =>
        BigTargetOnScene
            ? allEnemies.FirstOrDefault(static enemy => enemy is EnemyTower or BaseBoss)
            : GameplayTools.GetNearestTarget(Node, allEnemies, out _);

    /// <summary>Called by the moment of the firing clip at which the shot leaves.</summary>
    private void AttackEvent()
    {
        if (!_playerDebug.ShotgunEnabled)
            return;
        BulletSpawnPos.Get<ParticleSystem>()?.Play();
        _audioService.PlaySound(PlayerWeaponType);
        for (var i = 0; i < BulletsToShoot; i++)
            ShootPellet();
    }

    private void ShootPellet()
    {
        var speed = Speed * RandomExtensions.GetRandom(SlowestPellet, FastestPellet);
        var scatter = new Vector2(RandomExtensions.GetRandom(-Scatter, Scatter), RandomExtensions.GetRandom(-Scatter, Scatter));
        var pellet = _bulletsService.Get(BulletTemplate);
        pellet.Node.Position = BulletSpawnPos.Position;
        pellet.Node.Rotation = BulletSpawnPos.Rotation;
        var damageData = new PlayerWeaponDamageData(CreateDamageData(WeaponType.None), PlayerWeaponType);
        pellet.Init(this, speed, WeaponTransform.Right + scatter, RoadEffectsParent, damageData);
    }
}

/// <summary>Testers' switches for the hero's gun.</summary>
public sealed class PlayerDebug
{
    public bool AutoAttackEnabled { get; set; } = true;
    public bool ManualAttackEnabled { get; set; } = true;
    public bool ShotgunEnabled { get; set; } = true;
}
