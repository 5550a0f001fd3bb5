/*
 * Numbers the buff kinds explicitly, while BuffGainData and the ids of BuffConfig use their names,
 * so both are part of stored data.
 */
namespace Zorvel.Data;

/// <summary>The kinds of buff; there is no 20 and no 22.</summary>
public enum BuffType
{
    /// <summary>
    /// Lies below zero because 0 is health, which is also what an unset field holds.
    /// </summary>
    none = -1,
    health = 0,
    damage = 1,
    addSawBooster = 2,
    addBullet = 3,
    burningEffect = 4,
    boosterPrice = 5,
    /// <summary>
    /// BuffConfig subtracts a level bonus for this kind, since a smaller value is stronger.
    /// </summary>
    attackCooldown = 6,
    enemyPush = 7,
    attackRadius = 8,
    attackDuration = 9,
    addBoomerangBooster = 10,
    laserExplosionAfterDeath = 11,
    laserAdditionalBullet = 12,
    boomerangStun = 13,
    spawnNewRocketsAfterHit = 14,
    addShockerBooster = 15,
    shockerStun = 16,
    cryoFlameSlow = 17,
    cryoFlameTotalFreeze = 18,
    plasmaGunAddBooster = 19,
    SawStun = 21,
    PlasmaGunStun = 23,
    PlasmaGunAdditionalRandomBullet = 24,
    PlasmaGunSlow = 25,
    PlasmaGunExplosion = 26,
}
