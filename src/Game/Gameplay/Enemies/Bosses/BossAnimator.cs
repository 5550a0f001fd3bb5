using Zorvel.Gameplay.Cameras;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Tells the animator beside it what a boss does, and lets his clips shake the camera.</summary>
public sealed class BossAnimator : Component
{
    public const string Arrive = "arrive";
    public const string Stop = "stop";
    public const string Hit = "hit";
    public const string Death = "death";
    public const string Laugh = "laugh";
    public const string SpeedMultiplier = "speedMultiplier";

    /// <summary>The layer with what he acts on his way in.</summary>
    public const string EntranceLayer = "entrance";

    /// <summary>The value of <see cref="SpeedMultiplier"/> for one unit in a physics step.</summary>
    public const float LegsSpeedOfUnit = 10000;

    /// <summary>He is hit many times a second, and would never stop wincing.</summary>
    private const float SecondsBetweenWinces = 1.1f;

    private const float EntranceFade = 0.2f;

    private static readonly string[] AttackStates = ["attack0", "attack1", "attack2"];

    private ShakeCameraService _shakeCameraService = null!;
    private float _nextWince;

    /// <summary>Seconds from his arrival until he stands.</summary>
    public float TriggerStopDelay { get; init; }

    private Animator Animator => field ??= Node.Need<Animator>();

    /// <summary>The name of an attack's trigger and state.</summary>
    public static string AttackState(int stateIndex) => AttackStates[stateIndex];

    public void SetShakeCameraService(ShakeCameraService shakeCameraService) => _shakeCameraService = shakeCameraService;

    public void SetLegsSpeed(float distanceDelta) => Animator.SetFloat(SpeedMultiplier, distanceDelta * -LegsSpeedOfUnit);

    public void SetArriveState(bool isArrive)
    {
        Animator.SetBool(Arrive, isArrive);
        if (isArrive)
            StartRoutine(TriggerStop());
    }

    public void EndEntrance() => World.Tweens.To(
        Animator, static animator => animator.GetLayerWeight(animator.LayerIndex(EntranceLayer)),
        static (animator, weight) => animator.SetLayerWeight(EntranceLayer, weight), 0f, EntranceFade).LinkedTo(this);

    public void SetAttackState(int stateIndex) => Animator.SetTrigger(AttackState(stateIndex));

    public bool IsAttackStateNow(int stateIndex) => Animator.State == AttackState(stateIndex);

    public void Wince()
    {
        if (World.Clock.Time < _nextWince)
            return;
        _nextWince = World.Clock.Time + SecondsBetweenWinces;
        Animator.SetTrigger(Hit);
    }

    /// <summary>0 lets him stand like a statue.</summary>
    public void SetPace(float pace) => Animator.Speed = pace;

    /// <summary>At the fallen hero, when his blow is over.</summary>
    public void LaughOn() => Animator.SetBool(Laugh, true);

    public void PlayDeath()
    {
        EndEntrance();
        Animator.SetBool(Death, true);
        Animator.Evaluate(0);
    }

    /// <summary>Called by clips.</summary>
    public void BossJumpShakeCamera() => _shakeCameraService.BossJumpShake();

    /// <summary>Called by clips.</summary>
    public void LongTrillShakeCamera() => _shakeCameraService.BossLongTrill();

    private IEnumerator<Pause> TriggerStop()
    {
        if (TriggerStopDelay > 0)
            yield return Pause.Seconds(TriggerStopDelay);
        Animator.SetBool(Stop, true);
    }
}
