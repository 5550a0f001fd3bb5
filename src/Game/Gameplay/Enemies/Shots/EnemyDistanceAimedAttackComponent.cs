/*
 * Fires a salvo whose aim runs in even steps from low on one target to higher on one further along
 * the list. SetAttackTarget has to come before ShotEvent: it picks the first target, which the
 * inherited Update also gives to the gun. Each shot is a routine of its own that ends in the
 * inherited Fire. An attack reset or the enemy's death sets a flag that nothing here clears, so
 * later calls of either do nothing.
 */
using System.Numerics;
using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Turns its gun to a target, then fires a salvo that climbs over the next ones.</summary>
public sealed class EnemyDistanceAimedAttackComponent : EnemyDistanceShotAttackComponent
{
    private const float FirstHeight = 0.1f;
    private const float LastHeight = 0.7f;

    private Node? _currentTarget;
    private int _currEnemyIndex;
    private bool _isResetAttack;

    /// <summary>Two at least.</summary>
    public required int ShotsCount { get; init; }

    /// <summary>Seconds between them.</summary>
    public required float ShotsDelay { get; init; }

    /// <summary>Over how many targets a salvo goes.</summary>
    public required int AttackedBlocksCount { get; init; }

    protected override Node? GunTarget => _currentTarget;

    private bool CanShoot => ShootableAttacker.CanShoot && !_isResetAttack;

    public override void Init(ShootableEnemyAttacker shootableAttacker)
    {
        base.Init(shootableAttacker);
        shootableAttacker.Enemy.OnAttackReset += ResetRotationToTarget;
        shootableAttacker.Enemy.OnDied += ResetRotationToTarget;
    }

    /// <summary>Before each salvo.</summary>
    public void SetAttackTarget()
    {
        if (!CanShoot)
            return;
        var targets = ShootableAttacker.AllEnemies;
        // With 7 targets and 3 to cover, the start is at most 4, so the span fits; with fewer than
        // 3 it is 0.
        _currEnemyIndex = RandomExtensions.GetRandom(0, Math.Max(targets.Count - AttackedBlocksCount, 0));
        _currentTarget = targets[_currEnemyIndex].Node;
    }

    public override void ShotEvent()
    {
        if (!CanShoot)
            return;
        var first = PointOn(_currEnemyIndex, FirstHeight);
        var last = PointOn(_currEnemyIndex + AttackedBlocksCount - 1, LastHeight);
        StartRoutine(Salvo(first, last, Math.Clamp(ShotsCount, 2, 100)));
    }

    /// <summary>It never fires again.</summary>
    public void ResetRotationToTarget()
    {
        (_isResetAttack, _currentTarget) = (true, null);
        // Ends the running salvo and also the shots that still wait out their delay.
        StopRoutines();
    }

    private Vector2 PointOn(int target, float height)
    {
        var targets = ShootableAttacker.AllEnemies;
        // The clamp keeps the index valid if the list has shrunk since the choice or is shorter
        // than the span.
        return targets[Math.Clamp(target, 0, targets.Count - 1)].Node.Position + new Vector2(ShotRightOffset, height);
    }

    private IEnumerator<Pause> Salvo(Vector2 first, Vector2 last, int count)
    {
        for (var i = 0; i < count; i++)
        {
            // Of 5 shots the third aims at 2 / 4, halfway; ShotEvent's minimum of 2 keeps the
            // divisor above zero.
            StartRoutine(Shot(ShotSourcePoint.Position, Vector2.Lerp(first, last, i / (count - 1f))));
            yield return Pause.Seconds(ShotsDelay);
        }
    }

    /// <summary>Every other one, by chance, hangs fire.</summary>
    private IEnumerator<Pause> Shot(Vector2 from, Vector2 aim)
    {
        var delay = RandomExtensions.GetRandom(0.05f, 0.1f);
        if (RandomExtensions.GetRandom())
            yield return Pause.Seconds(delay);
        // Asked again, since leave to shoot may have ended during the salvo or the delay.
        if (CanShoot)
            Fire(from, Ballistics.Straight(aim - from, ShotVelocity));
    }
}
