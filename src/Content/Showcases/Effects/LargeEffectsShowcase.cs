using Zorvel.Services.Effects;

namespace Zorvel.Content.Showcases;

/// <summary>The great moments of a battle.</summary>
public sealed class LargeEffectsShowcase() : EffectSheet(
    0.6f, 2,
    EffectName.BossExplosion, EffectName.PlayerDeath, EffectName.GrenadeExplosion, EffectName.DestroyBlock,
    EffectName.RocketBoosterGroundHit, EffectName.TotalFreeze, EffectName.TowerExplosionHole, EffectName.GrenadeHole,
    EffectName.BubbleBombNuclearExplosion, EffectName.BubbleBombFrontRoadFlame);
