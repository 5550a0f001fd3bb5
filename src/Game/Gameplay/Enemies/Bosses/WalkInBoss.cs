using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Gameplay.Enemies;

/// <summary>
/// What all bosses do, by the numbers of their table: walk in, arrive, and play one attack after the other with a rest
/// between. Those with a trick of their own change a step of it.
/// </summary>
public class WalkInBoss : BaseBoss
{
    private const float ComingDistance = 10;
    private const float BadlyHurt = 0.3f;

    [Inject] private readonly IBossStats _stats = null!;

    private BossDistanceDeltaChecker _distanceDeltaChecker = null!;

    /// <summary>Switched on once he is badly hurt.</summary>
    public Node? SmokeEffect { get; set; }

    public Node? DeadSmokeEffect { get; set; }

    /// <summary>From the start of an attack to the end of the rest after it.</summary>
    public bool IsAttackNow { get; private set; }

    /// <summary>The number of the attack that was chosen last.</summary>
    public int AttackIndex { get; private set; }

    protected IBossStats Stats => _stats;

    /// <summary>Whether what lies in his attack area is hurt now.</summary>
    protected virtual bool HitsByOverlap => true;

    /// <summary>What may be heard of him in the fight, and must end with him.</summary>
    protected virtual IEnumerable<SoundType> FightSounds =>
        [Config.Approach.EntrySound, Config.Approach.EngineSound, .. Config.Attacks.Select(static attack => attack.SoundType)];

    /// <summary>How many attacks were chosen before this one, also in vain.</summary>
    protected int AttackIndexCounter { get; private set; }

    public sealed override void AttackCheck(IReadOnlyList<Block> blocksList, PlayerOnTower? towerPlayerOnTower)
    {
        if (!IsReady || !HealthComponent.IsAlive)
            return;
        if (HitsByOverlap)
            Attacker.Attack();
        if (IsAttackNow)
            return;
        AttackIndex = ChooseAttack(blocksList.Count);
        AttackIndexCounter++;
        var hero = Exists(towerPlayerOnTower) && towerPlayerOnTower.HealthComponent.IsAlive ? towerPlayerOnTower : null;
        if (!HasVictim(blocksList, hero))
            return;
        IsAttackNow = true;
        TakeAim(blocksList, hero);
        StartRoutine(AttackRoutine(Config.Attacks[AttackIndex]));
    }

    public sealed override void Move() => BossAnimator.SetLegsSpeed(_distanceDeltaChecker.GetDistanceDelta());

    protected override void OnInit()
    {
        _distanceDeltaChecker = new BossDistanceDeltaChecker(Node);
        Attacker.Init(Config.Attack, _stats.GetAttackOnHero(Config));
        DamageComponent.OnDamageTaken += OnDamageTakenCheck;
    }

    protected sealed override void Appearance()
    {
        Play(Config.Approach.EntrySound);
        Play(Config.Approach.EngineSound, loop: true);
        StartRoutine(AppearanceMovement());
    }

    /// <summary>Ends with the arrival.</summary>
    protected virtual IEnumerable<Pause> Approach()
    {
        while (Vector2.Distance(Node.Position, Target.Position) is var distance && distance > Config.Approach.Distance)
        {
            IsComing |= distance < ComingDistance;
            Node.Position += (Target.Position - Node.Position) * Math.Min(SpeedAt(distance) * World.Clock.Delta / distance, 1);
            yield return Pause.NextFrame;
        }
    }

    protected virtual float SpeedAt(float distance) => Config.Approach.Speed;

    protected virtual void Arrive()
    {
        BossAnimator.SetArriveState(true);
        Play(Config.Approach.ArrivalSound);
    }

    protected virtual int ChooseAttack(int blocks) => 0;

    /// <param name="hero">None if he is dead.</param>
    protected virtual bool HasVictim(IReadOnlyList<Block> blocks, PlayerOnTower? hero) => blocks.Count > 0 || hero != null;

    /// <summary>Just before an attack begins.</summary>
    protected virtual void TakeAim(IReadOnlyList<Block> blocks, PlayerOnTower? hero)
    {
    }

    /// <summary>From the moment at which the clip of an attack has taken over, until the rest may begin.</summary>
    protected virtual IEnumerable<Pause> Strike()
    {
        while (BossAnimator.IsAttackStateNow(AttackIndex))
            yield return Pause.NextFrame;
    }

    protected override void Die()
    {
        foreach (var sound in FightSounds)
        {
            if (Config.FadesSounds)
                AudioService.TrySoftStopSound(sound);
            else
                AudioService.TryStopSound(sound);
        }
        StopRoutines();
        Attacker.DistanceAttackComponent?.StopSpawn();
        BossAnimator.PlayDeath();
        DeadSmokeEffect?.SetActive(true);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (Config == null)
            return;
        foreach (var sound in FightSounds.Append(Config.Approach.ArrivalSound))
            AudioService.TryStopSound(sound);
    }

    protected void Play(SoundType sound, float delay = 0, bool loop = false) =>
        AudioService.PlaySound(sound, delay, loop, MixerType.SFX, at: Node);

    private IEnumerator<Pause> AppearanceMovement()
    {
        foreach (var pause in Approach())
            yield return pause;
        Arrive();
        World.Events.Add(Node.Name, "arrives");
        if (Config.Approach.DelayBeforeReady > 0)
            yield return Pause.Seconds(Config.Approach.DelayBeforeReady);
        BossAnimator.EndEntrance();
        IsReady = true;
        World.Events.Add(Node.Name, "is ready");
    }

    private IEnumerator<Pause> AttackRoutine(BossAttack attack)
    {
        World.Events.Add(Node.Name, "attacks", AttackIndex);
        BossAnimator.SetAttackState(AttackIndex);
        Play(attack.SoundType, attack.SoundDelay);
        while (!BossAnimator.IsAttackStateNow(AttackIndex))
            yield return Pause.NextFrame;
        foreach (var pause in Strike())
            yield return pause;
        yield return Pause.Seconds(attack.DelayAfterAttack);
        IsAttackNow = false;
    }

    private void OnDamageTakenCheck(DamageData hit)
    {
        if (HealthComponent.IsAlive)
            BossAnimator.Wince();
        if (HealthComponent.Health / HealthComponent.CurrentFullHealth < BadlyHurt)
            SmokeEffect?.SetActive(true);
    }
}

/// <summary>Measures how far a boss has walked.</summary>
public sealed class BossDistanceDeltaChecker(Node boss)
{
    private float _lastHorizontalPos = boss.Position.X;

    /// <summary>Since it was asked last; below 0 on the way to the tower.</summary>
    public float GetDistanceDelta()
    {
        var delta = boss.Position.X - _lastHorizontalPos;
        _lastHorizontalPos = boss.Position.X;
        return delta;
    }
}
