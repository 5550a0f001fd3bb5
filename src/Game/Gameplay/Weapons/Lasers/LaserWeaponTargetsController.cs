using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Keeps a laser, and the end of its beam, to one enemy until he dies or the beam ends. It creeps up to him, and then never loses him.</summary>
public sealed class LaserWeaponTargetsController(SmoothRotation smoothRotation, Node boosterTarget, LaserViewComponent laserView)
    : WeaponTargetsController(smoothRotation, boosterTarget, AtOnce)
{
    private const float ComeToEnemySpeed = 0.8f;

    private bool _isBoosted;

    /// <summary>The enemy that it turns to.</summary>
    public Healthable? Target { get; private set; }

    /// <summary>Every frame, with the living enemies.</summary>
    public void Update(IReadOnlyList<Healthable> allEnemies)
    {
        if (_isBoosted)
            return;
        if (Target == null)
            Aim(atBooster: false, allEnemies);
        else if (!Target.IsLiving())
            Target = null;
    }

    /// <summary>Aims at the booster's point instead of enemies, or no longer.</summary>
    public void SetBooster(bool state)
    {
        _isBoosted = state;
        if (state)
            AimAtBooster();
        else
            StopAiming();
    }

    public override void AimAtBooster()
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

    public override void StopAiming()
    {
        base.StopAiming();
        Target = null;
        laserView.SetDefaultPosition();
    }
}
