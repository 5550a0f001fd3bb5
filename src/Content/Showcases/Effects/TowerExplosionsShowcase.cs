using Zorvel.Services.Effects;

namespace Zorvel.Content.Showcases;

/// <summary>The end of an enemy tower in each world.</summary>
public sealed class TowerExplosionsShowcase() : EffectSheet(
    0.45f, 3,
    EffectName.EnemyTowerExplosionDefault, EffectName.EnemyTowerExplosionZombieCity, EffectName.EnemyTowerExplosionMysticForest,
    EffectName.EnemyTowerExplosionSteamPunk, EffectName.EnemyTowerExplosionPrimal, EffectName.EnemyTowerExplosionMushroom,
    EffectName.EnemyTowerExplosionSpaceInsects, EffectName.EnemyTowerExplosionZombieFarm, EffectName.EnemyTowerExplosionZombieBeach,
    EffectName.EnemyTowerExplosionZombieCircus, EffectName.EnemyTowerExplosionMilitary, EffectName.EnemyTowerExplosionWinter);
