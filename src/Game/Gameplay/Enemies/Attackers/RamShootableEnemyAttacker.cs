using Zorvel.Gameplay.Cameras;

namespace Zorvel.Gameplay.Enemies;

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
