using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Runs into the tower with a jolt, and goes on hitting from where that stopped it.</summary>
public sealed class RamEnemyAttacker : EnemyAttacker
{
    [Inject] private readonly ShakeCameraService _shakeCameraService = null!;

    public override void Attack(IReadOnlyList<Healthable> allEnemies)
    {
        InAttackNow = HitAll(GetContacts());
        if (!InAttackNow || FirstAttack)
            return;
        StayForGood();
        _shakeCameraService.BossJumpShake();
    }
}

/// <summary>Runs into the tower with a jolt, and shoots from where that stopped it.</summary>
public sealed class RamShootableEnemyAttacker : ShootableEnemyAttacker
{
    [Inject] private readonly ShakeCameraService _shakeCameraService = null!;

    protected override bool Stays => true;

    protected override void StoppedFreeze()
    {
        base.StoppedFreeze();
        _shakeCameraService.BossJumpShake();
    }
}
