using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Leads the end of the beam along with the aim. A laser creeps up to an enemy, and then never loses him.</summary>
public sealed class LaserWeaponTargetsController(SmoothRotation smoothRotation, Node boosterTarget, LaserViewComponent laserView)
    : WeaponTargetsController(smoothRotation, boosterTarget, AtOnce)
{
    private const float ComeToEnemySpeed = 0.8f;

    /// <summary>The enemy that it turns to.</summary>
    public Healthable? Target { get; private set; }

    protected override void AimAtBooster()
    {
        base.AimAtBooster();
        Target = null;
        laserView.UpdateTargetPosition(BoosterTarget);
    }

    protected override void AimAt(Healthable enemy)
    {
        Target = enemy;
        laserView.UpdateTargetPosition(enemy);
        SmoothRotation.SetTarget(laserView.AttackTargetTransform, AtOnce, ComeToEnemySpeed);
    }

    protected override void StopAiming()
    {
        base.StopAiming();
        Target = null;
        laserView.SetDefaultPosition();
    }
}
