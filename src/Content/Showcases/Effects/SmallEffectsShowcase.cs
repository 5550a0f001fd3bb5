using Zorvel.Services.Effects;

namespace Zorvel.Content.Showcases;

/// <summary>Hits, holes and everything else that is seen a hundred times in a battle.</summary>
public sealed class SmallEffectsShowcase() : EffectSheet(
    0.9f, 4,
    EffectName.GunBoosterGround, EffectName.GunBoosterHead, EffectName.GunBoosterExplosionHole, EffectName.RoadBulletHole,
    EffectName.ZombieDiedParticle, EffectName.FlamethrowerBuff, EffectName.EnemyStun, EffectName.LaserExplosionBuff,
    EffectName.LaserBoostTrail, EffectName.RocketGroundHit, EffectName.RocketAirHit, EffectName.RocketFragmentGroundHit,
    EffectName.RocketFragmentAirHit, EffectName.CryoGroundHit, EffectName.FrozenEnemyCrush, EffectName.SpawnDeathZombie);
