using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Aims, burns all that its beam crosses at every check, and rests. A stun breaks the attack off.</summary>
public abstract class BeamEnemyAttacker : DefaultEnemyAttacker
{
    private const float AppearanceDuration = 0.07f;

    private readonly List<RayHit> _raycastHits = new(10);
    private readonly List<Collider> _contacts = new(10);

    private bool _isReady = true;
    private float _readyTime = float.PositiveInfinity;
    private bool _isLaserAttack;

    protected EnemyLaserAttackComponent Laser { get; private set; } = null!;

    /// <summary>The beam has grown to its end; only then it hurts.</summary>
    protected bool IsBurning { get; private set; }

    protected bool IsReady => _isReady |= World.Clock.Time >= _readyTime;

    protected abstract float RayLength { get; }

    protected abstract float AimSeconds { get; }

    protected abstract float DisappearanceDuration { get; }

    /// <summary>Stretches the times of the beam and of the rest after it.</summary>
    protected virtual float Slowness => 1;

    public override void Init(float attackPower, AttackDescription description)
    {
        base.Init(attackPower, description);
        Laser = description.LaserAttackComponent ?? throw new InvalidOperationException($"The look of {Node.Name} has no laser.");
        Enemy.OnAttackReset += ResetAttack;
        Enemy.OnDied += ResetAttack;
    }

    public override void ResetAttack()
    {
        base.ResetAttack();
        TargetReset();
    }

    /// <summary>Begins an attack.</summary>
    /// <param name="target">Where the beam starts; it moves on with the target.</param>
    /// <param name="heightAt">How far above the target the beam is, by the part of its time that has passed.</param>
    protected void LaserAttack(Healthable target, Func<float, float> heightAt)
    {
        (_isReady, _readyTime) = (false, float.PositiveInfinity);
        Laser.LaserParticle?.Play();
        StartRoutine(AimAndBurn(target.Node, heightAt));
    }

    /// <summary>Ends whatever it does and starts the rest anew; one that was ready stays so.</summary>
    protected virtual void TargetReset()
    {
        StopRoutines();
        StopSound();
        (_isReady, _readyTime) = (IsReady, World.Clock.Time + Laser.AttackDelayDuration * Slowness);
        IsBurning = false;
        Laser.AimPoint = null;
        Laser.LaserParticle?.Stop();
        Laser.Beam.Hide(DisappearanceDuration);
    }

    protected virtual void OnBeamVisible()
    {
    }

    protected float DistanceTo(Healthable target) => Node.Position.X - target.Node.Position.X;

    /// <summary>All that the beam crosses, nearest first; it is seen to end on the first.</summary>
    protected override IReadOnlyList<Collider> GetContacts()
    {
        var beam = Laser.Beam;
        var isHit = World.Physics.CastRay(beam.Node.Position, beam.Direction, RayLength, ContactFilter, _raycastHits) > 0;
        beam.EndAt(isHit ? _raycastHits[0].Distance : Laser.AttackMaxDistance, isHit && IsBurning);
        _contacts.Clear();
        foreach (var hit in _raycastHits)
            _contacts.Add(hit.Collider);
        return _contacts;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        StopSound();
    }

    private IEnumerator<Pause> AimAndBurn(Node target, Func<float, float> heightAt)
    {
        var duration = Laser.AttackDuration * Slowness;
        for (var time = -AimSeconds; time < duration && CanAttack; time += World.Clock.Delta)
        {
            Laser.AimPoint = target.Position + new Vector2(0, heightAt(Math.Max(time, 0) / duration));
            if (time >= 0)
                Burn(time);
            yield return Pause.NextFrame;
        }
        TargetReset();
    }

    private void Burn(float time)
    {
        if (!_isLaserAttack)
            StartLaserVisual();
        if (!IsBurning && time >= AppearanceDuration)
        {
            IsBurning = true;
            OnBeamVisible();
        }
        GetContacts();
    }

    private void StartLaserVisual()
    {
        _isLaserAttack = true;
        World.Events.Add(Node.Name, "beams");
        AudioService.PlaySound(Laser.AttackSound, at: Node);
        Laser.Beam.Show(AppearanceDuration);
    }

    private void StopSound()
    {
        if (_isLaserAttack)
            AudioService.StopFirstAddedSound(Laser.AttackSound);
        _isLaserAttack = false;
    }
}

/// <summary>The beam of a laser enemy, and its times.</summary>
public sealed class EnemyLaserAttackComponent : BeamSource
{
    /// <summary>It attacks from no farther away.</summary>
    public float AttackMaxDistance { get; init; } = 8;

    public float AttackDuration { get; init; } = 1;

    /// <summary>Seconds from the end of one beam until it may aim the next.</summary>
    public float AttackDelayDuration { get; init; } = 2;

    public SoundType AttackSound { get; init; }

    /// <summary>Gathers at the muzzle from the aiming to the end of the beam.</summary>
    public ParticleSystem? LaserParticle { get; init; }
}
