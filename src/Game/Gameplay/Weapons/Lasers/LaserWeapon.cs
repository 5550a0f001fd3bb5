/*
 * Runs a laser through routines that switch its beam on and off, while Update does the aiming and
 * drives the hits. LaserAttackFlow waits until the controller has a target and the beam's end is
 * in line, burns that enemy for a rolled time, then reloads; BoosterAttackFlow takes its place
 * while the booster runs. Both open the beam with BeamOn, and BeamOff closes it, keeping sound,
 * animation and view in step. A set _attack marks an open beam, and InAttack tells the laser's own
 * from the booster's.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Turns to one enemy and holds a beam on him alone. Its booster's beam burns all that lies along it.</summary>
public sealed class LaserWeapon : BlockWeapon, IUpdate
{
    private const int FramesRequired = 2;
    private const float WidestAngle = 2;

    /// <summary>The part of the pause that is left when the beam has killed.</summary>
    private const float PauseAfterKill = 0.5f;

    [Inject] private readonly IAudioService _audioService = null!;

    private LaserWeaponTargetsController? _targets;
    private InvokeActionByFrame? _attack;

    public override WeaponType WeaponType => WeaponType.Laser;

    public required SmoothRotation SmoothRotation { get; init; }

    /// <summary>The point at which it aims while its booster runs.</summary>
    public required Node BoosterTarget { get; init; }

    public required LaserViewComponent LaserView { get; init; }

    /// <summary>The living enemies of this frame.</summary>
    public IReadOnlyList<Healthable> AvailableTargets { get; private set; } = [];

    /// <summary>Its own beam, not the booster's, lies on an enemy.</summary>
    public bool InAttack { get; private set; }

    public void Update()
    {
        _targets?.Update(AvailableTargets);
        _attack?.Update(World.Clock.Delta);
    }

    public override void UpdateAvailableTargets(IReadOnlyList<Healthable> allEnemies) => AvailableTargets = allEnemies;

    public override void StartAttackFlow()
    {
        // A repeated call restarts the attack instead of running two flows side by side.
        EndAttackFlow();
        StartRoutine(LaserAttackFlow());
    }

    public override void EndAttackFlow()
    {
        StopRoutines();
        BeamOff();
    }

    public override void ForceDeactivate()
    {
        // The routine must stop before _targets is cleared, as LaserAttackFlow uses the field
        // without a null check after a burst.
        EndAttackFlow();
        _targets?.StopAiming();
        _targets = null;
        ResetRotation();
    }

    public override void ResetRotation() => SmoothRotation.DisableAiming();

    public override void DeactivateWeaponAnimation()
    {
        base.DeactivateWeaponAnimation();
        ResetRotation();
    }

    protected override void OnCreate() =>
        _targets = new LaserWeaponTargetsController(SmoothRotation, BoosterTarget, LaserView);

    /// <summary>
    /// A weapon destroyed in mid-beam still has to take back its AddAttackingWeapon.
    /// </summary>
    protected override void OnDestroy() => BeamOff();

    protected override void OnBoosterComponentStarted()
    {
        EndAttackFlow();
        SoftUnifySpeed();
        StartRoutine(BoosterAttackFlow());
    }

    protected override void OnBoosterComponentFinished()
    {
        ReturnBaseSpeed();
        EndAttackFlow();
        _targets?.SetBooster(false);
        InvokeActionAfterDelay(StartAttackFlow, GetRandomizedValue(WeaponStats.ReloadTime.Value));
    }

    private IEnumerator<Pause> LaserAttackFlow()
    {
        while (true)
        {
            // The wait comes first, or the continue below would spin within one frame.
            yield return Pause.NextFrame;
            if (_targets?.Target is not { } enemy || !PointsAt(enemy))
                continue;
            Burn(enemy);
            var end = World.Clock.Time + GetRandomizedValue(WeaponStats.AttackTime.Value);
            while (enemy.IsLiving() && World.Clock.Time < end)
                yield return Pause.NextFrame;
            // Dropping the target lets Update choose the next enemy and turn to him during the
            // pause.
            _targets.StopAiming();
            BeamOff();
            // If 2 seconds are rolled, the pause is 2 when the enemy survived and 1 when he died.
            yield return Pause.Seconds(GetRandomizedValue(WeaponStats.ReloadTime.Value) * (enemy.IsLiving() ? 1 : PauseAfterKill));
        }
    }

    private IEnumerator<Pause> BoosterAttackFlow()
    {
        yield return Pause.NextFrame;
        // This gives the view its point to follow before BeamOn, which at once measures the beam
        // and would switch it off again with nothing to follow.
        _targets?.SetBooster(true);
        BeamOn(new DealDamageInAreaWeaponCollider(Node.Need<AreaWeaponCollider>(), DealBoosterDamage).DealDamage, isBoost: true);
        LaserView.PlayBoostTrail(RoadEffectsParent?.RoadHitBulletEffectRoot);
        _audioService.PlaySound(WeaponSoundType.LaserBoosterAdditional);
    }

    private bool PointsAt(Healthable enemy) =>
        enemy.IsLiving() && GameplayTools.CalculateAngleBetweenWeaponAndTarget(LaserView.AttackTargetTransform, SmoothRotation.Node) <= WidestAngle;

    /// <summary>
    /// The hits stay with the enemy passed in, even if the controller has already moved on to
    /// another.
    /// </summary>
    private void Burn(Healthable enemy)
    {
        InAttack = true;
        BeamOn(Hit, isBoost: false);

        void Hit()
        {
            if (enemy.IsLiving())
                ApplyDamage(enemy, InstantHit());
        }
    }

    private void DealBoosterDamage(Healthable enemy) =>
        ApplyDamage(enemy, InstantBoostedHit());

    private void BeamOn(Action hit, bool isBoost)
    {
        _attack = new InvokeActionByFrame(hit, FramesRequired);
        LoopSounds.LaserAudioController.AddAttackingWeapon();
        SetAnimatorParameterAttack(true);
        LaserView.StartLaserVisual(isBoost);
    }

    /// <summary>
    /// Does nothing without an open beam, so repeated calls cannot remove the weapon from the loop
    /// sound twice.
    /// </summary>
    private void BeamOff()
    {
        if (_attack == null)
            return;
        // InAttack must be read before it is cleared: false here means the booster's beam, which
        // started this sound.
        if (!InAttack)
            _audioService.TrySoftStopSound(WeaponSoundType.LaserBoosterAdditional);
        (_attack, InAttack) = (null, false);
        LoopSounds.LaserAudioController.RemoveAttackingWeapon();
        SetAnimatorParameterAttack(false);
        LaserView.FinishLaserVisual();
    }
}
