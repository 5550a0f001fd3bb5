using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Abilities.Boosters;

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
