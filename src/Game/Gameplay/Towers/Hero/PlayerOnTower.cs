using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Towers;

/// <summary>The hero on top of the tower. With him the attempt is lost.</summary>
public sealed class PlayerOnTower : Healthable
{
    /// <summary>How long he is still seen after his death: until the light on him has gone out.</summary>
    private const float FallSeconds = 2.4f;

    [Inject] private readonly ShakeCameraService _shakeCameraService = null!;

    /// <summary>The tower's own motions.</summary>
    public PlayerAnimator? TowerAnimator { get; set; }

    public Collider? MainTowerCollider2D { get; set; }

    public required PlayerWeapon PlayerWeapon { get; init; }

    /// <summary>The grenade.</summary>
    public PlayerBoosterComponent? PlayerBoosterComponent => Get<PlayerBoosterComponent>();

    /// <summary>The top of his head.</summary>
    public required Node TopPos { get; init; }

    public void SetRoadEffectsParent(EffectsHolder? roadEffectsHolder) => PlayerBoosterComponent?.Initialize(roadEffectsHolder?.RoadHitBulletEffectRoot);

    /// <summary>When the fight is over.</summary>
    public void PreDestroyState() => PlayerWeapon.DeactivateWeaponAnimation();

    /// <summary>The level is won.</summary>
    public void Cheer() => PlayerWeapon.PlayerAnimator.Cheer();

    public void OnBlockAdded() => Both(static animator => animator.AddBlock());

    /// <summary>When a block was sold.</summary>
    public void OnBlockMenuViewDestroyed() => Both(static animator => animator.RemoveMenuBlock());

    /// <summary>When a block was lost in battle.</summary>
    public void OnBlockGameViewDestroyed()
    {
        if (HealthComponent.IsAlive)
            Both(static animator => animator.RemoveGameBlock());
    }

    public void JumpFromPortal() => PlayerWeapon.PlayerAnimator.JumpFromPortalAnimation();

    public void JumpIntoPortal()
    {
        HealthView.HealthBar?.Hide();
        Both(static animator => animator.JumpIntoPortalAnimation());
    }

    protected override void OnCreate()
    {
        DamageComponent.OnDamageTaken += OnDamaged;
        OnDied += OnDeath;
    }

    protected override void DiedAction(DamageData lastDamageData)
    {
        base.DiedAction(lastDamageData);
        if (DamageColliderComponent.DamageCollider is { } collider)
            collider.Enabled = false;
        GoAfterFall().Forget();
    }

    private async Task GoAfterFall()
    {
        await World.Waits.Seconds(FallSeconds, DestroyToken);
        Node.SetActive(false);
    }

    private void OnDamaged(DamageData damageData)
    {
        if (HealthComponent.IsAlive)
            Both(static animator => animator.GetDamage());
    }

    private void OnDeath()
    {
        Both(static animator => animator.OnDeath());
        if (MainTowerCollider2D != null)
            MainTowerCollider2D.Enabled = false;
        PlayerWeapon.ResetPlayer();
        _shakeCameraService.PlayerDeathShake();
    }

    private void Both(Action<PlayerAnimator> action)
    {
        action(PlayerWeapon.PlayerAnimator);
        if (TowerAnimator != null)
            action(TowerAnimator);
    }
}
