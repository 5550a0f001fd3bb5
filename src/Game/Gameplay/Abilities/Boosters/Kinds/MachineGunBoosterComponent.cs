using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Fires a stream of shells that burst.</summary>
public sealed class MachineGunBoosterComponent : BlockWeaponBoosterComponent
{
    /// <summary>Off in the template, and not the one of the gun's own bullets.</summary>
    public required BulletsHolder BulletsHolder { get; init; }

    public override void Initialize(BlockWeapon blockWeapon, EffectsHolder? roadEffectsParent)
    {
        base.Initialize(blockWeapon, roadEffectsParent);
        BulletsHolder.Init(blockWeapon, roadEffectsParent, Node.Need<GunShotEffects>().Shoot, CreateDamageData);
    }

    public override async Task<bool> Activate(BoosterType type)
    {
        BulletsHolder.Enabled = true;
        if (!await base.Activate(type))
            return false;
        BulletsHolder.Enabled = false;
        return true;
    }

    public override void ForceDeactivate()
    {
        BulletsHolder.Deactivate();
        base.ForceDeactivate();
    }

    private BoosterDamageData CreateDamageData() => CreateDamageDataForRocket(BoosterType.MachineGunBoost);
}

/// <summary>A shell that bursts where it lands. All its damage is that of the burst.</summary>
public sealed class MachineGunBoosterBullet : BaseBullet
{
    [Inject] private readonly IBulletsService _bulletsService = null!;

    public required Template OnBulletHitBlow { get; init; }

    protected override void OnBulletDealDamageInRigidbody(Healthable enemy)
    {
        DamageData.DamagePosition = Node.Position;
        Blow();
        OnEnemyHit();
        ForceDestroy();
    }

    protected override void OnGroundHit()
    {
        Blow();
        base.OnGroundHit();
    }

    private void Blow() => _bulletsService.Get<Blow>(OnBulletHitBlow, Node.Position).Init(DamageData);
}
