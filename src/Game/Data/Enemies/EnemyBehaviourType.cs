/*
 * Sorts enemy kinds by behaviour for EnemyConfig.BehaviourType, which is None when a config leaves
 * it out, as 0 is the default. Explicit numbers keep each value the same when members are added or
 * reordered.
 */
namespace Zorvel.Data;

/// <summary>How a kind of enemy moves and attacks.</summary>
public enum EnemyBehaviourType
{
    None = 0,
    CrunchableFlyable = 1,
    CrunchableStopable = 2,
    CrunchableWalkableParatrooper = 3,
    CrunchableWalkable = 4,
    LaserBirdFlyable = 5,
    LaserSmoothFlyable = 6,
    PowerLaserWalkable = 7,
    RamCrunchableWalkable = 8,
    RamShootableWalkable = 9,
    ShootableFlyableMedusa = 10,
    ShootableFlyable = 11,
    ShootableJetPackFlyable = 12,
    ShootablePendulumFlyable = 13,
    ShootableSmoothFlyabletoStopableWalker = 14,
    ShootableSmoothFlyable = 15,
    ShootableStopable = 16,
    ShootableTowerFormableStopable = 17,
    SuicidableHangable = 18,
    SuicidableWalkable = 19,
}
