/*
 * At each check this either breaks the attack off, begins a sweep, or lets a burning beam deal its
 * hits. The base class runs the beam's timing in a routine between the checks, and reports back
 * through OnBeamVisible when it starts to burn. The number of targets remembered then tells later
 * checks whether one has fallen.
 */
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Sweeps its beam from one of the lower blocks over its neighbour.</summary>
public sealed class LaserEnemyAttacker : BeamEnemyAttacker
{
    private const int HighestStart = 3;
    private const float Overshoot = 0.5f;

    private int _attackEnemyCount;
    private int _currentEnemyCount;

    protected override float RayLength => 8;

    protected override float AimSeconds => 0.3f;

    protected override float DisappearanceDuration => 0.07f;

    public override void Init(float attackPower, AttackDescription description)
    {
        base.Init(attackPower, description);
        TargetLayers |= LayerMask.Of(PlayerLayers.Road2);
    }

    public override void Attack(IReadOnlyList<Healthable> allEnemies)
    {
        if (IsPlayerDead)
            return;
        InAttackNow = false;
        _currentEnemyCount = allEnemies.Count;
        var hasOneFallen = IsBurning && allEnemies.Count < _attackEnemyCount;
        // Out of range, each check starts the rest anew unless it was already over.
        if (allEnemies.Count == 0 || DistanceTo(allEnemies[0]) > Laser.AttackMaxDistance || hasOneFallen)
            TargetReset();
        else if (IsReady)
            Sweep(allEnemies);
        else if (IsBurning)
            base.Attack(allEnemies);
    }

    protected override void OnBeamVisible() => _attackEnemyCount = _currentEnemyCount;

    private static (int Start, int End) PickEnds(int count)
    {
        if (count == 1)
            return (0, 0);
        if (count == 2)
            return RandomExtensions.GetRandom() ? (0, 1) : (1, 0);
        // With three targets or more, start is from 1 to count - 2, so both neighbours exist: of
        // three, 1 goes to 0 or 2.
        var start = Math.Clamp(RandomExtensions.GetRandom(0, count - 2), 1, HighestStart);
        return (start, RandomExtensions.GetRandom() ? start + 1 : start - 1);
    }

    private void Sweep(IReadOnlyList<Healthable> targets)
    {
        var (start, end) = PickEnds(targets.Count);
        // From Y 1 to a block at 2 the beam climbs 1.5; from 2 to 1 it sinks only 0.5.
        var height = targets[end].Node.Position.Y + Overshoot - targets[start].Node.Position.Y;
        LaserAttack(targets[start], part => part * height);
    }
}
