using System.Numerics;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Towers;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Weapons;

/// <summary>The gun in the hero's hands. It aims at the nearest enemy, or where the player's finger points.</summary>
public sealed class PlayerWeapon : Weapon
{
    private const float AimPart = 0.15f;
    private const float LowestAim = -75;
    private const float HighestAim = 75;

    [Inject]
    private readonly IAudioService _audioService = null!;

    private bool _isPause = true;
    private bool _manualAttackNow;

    public PlayerWeaponType PlayerWeaponType { get; init; }

    public int BulletsToShoot { get; init; } = 6;

    /// <summary>What turns when he aims: the gun with both arms.</summary>
    public required Node WeaponTransform { get; init; }

    public required Node BulletSpawnPos { get; init; }

    public required PlayerAnimator PlayerAnimator { get; init; }

    /// <summary>While the tower stands before an enemy tower or a boss, he shoots at nothing else.</summary>
    public bool BigTargetOnScene { get; set; }

    public override void InitAttack()
    {
        _isPause = false;
        PlayerAnimator.OnAttackEventCalled += Shoot;
    }

    public override void UpdateAvailableTargets(IReadOnlyList<Healthable> allEnemies)
    {
        if (_isPause || _manualAttackNow)
            return;
        PlayerAnimator.SetAttackBoolean(true);
        if (GameplayTools.GetNearestTarget(Node, allEnemies, out _) is { } target)
            AimAt(target.DamageColliderComponent.DamageableTransform.Position, AimPart);
    }

    /// <summary>Lets the player aim himself as long as he touches the battle.</summary>
    public void ManualAttackState(bool state, Vector2 pos)
    {
        _manualAttackNow = state && !_isPause;
        if (_manualAttackNow)
            AimAt(pos with { X = MathF.Max(pos.X, Node.Position.X + 1) }, 0);
    }

    public override void DeactivateWeaponAnimation()
    {
        PlayerAnimator.DeactivateWeapon();
        ResetPlayer();
    }

    /// <summary>Puts the gun down until <see cref="ResumePlayer"/>.</summary>
    public void ResetPlayer()
    {
        PlayerAnimator.SetAttackBoolean(false);
        _isPause = true;
        WeaponTransform.LocalRotation = 0;
    }

    public void ResumePlayer() => _isPause = false;

    private void AimAt(Vector2 point, float smooth) =>
        GameplayTools.RotateTowards(WeaponTransform, point, smooth, LowestAim, HighestAim);

    private void Shoot()
    {
        BulletSpawnPos.Get<ParticleSystem>()?.Play();
        _audioService.PlaySound(PlayerWeaponType);
    }
}
