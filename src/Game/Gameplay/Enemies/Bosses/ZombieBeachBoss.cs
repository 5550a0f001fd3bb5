/*
 * Slows the approach of WalkInBoss through SpeedAt, and on arrival stops the ground effect and
 * queues the sound of his first steps.
 */
using Zorvel.Data;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Ploughs up under the sand, slows down, and digs himself out.</summary>
public sealed class ZombieBeachBoss : WalkInBoss
{
    private const float BrakingDistance = 7;
    /// <summary>
    /// Must stay above 0, or the approach might never cover its last stretch.
    /// </summary>
    private const float LowestSpeed = 1;
    private const float FirstWalkDelay = 3;

    public required ParticleSystem GroundMoveEffect { get; init; }

    protected override IEnumerable<SoundType> FightSounds => [.. base.FightSounds, SoundType.BeachBossFirstWalk];

    protected override float SpeedAt(float distance)
    {
        if (distance >= BrakingDistance)
            return Config.Approach.Speed;
        // With a spawn distance of 3 and a speed of 3, distance 5 gives (5 - 3) / 4 = 0.5 and so
        // speed 2. The check for 0 avoids a division by zero.
        var way = BrakingDistance - SpawnDistanceBeforePlayer;
        var part = way == 0 ? 0 : Math.Clamp((distance - SpawnDistanceBeforePlayer) / way, 0, 1);
        return float.Lerp(LowestSpeed, Config.Approach.Speed, part);
    }

    protected override void Arrive()
    {
        base.Arrive();
        Play(SoundType.BeachBossFirstWalk, FirstWalkDelay);
        GroundMoveEffect.Stop();
    }
}
