using Zorvel.Services.Effects;

namespace Zorvel.Content.Showcases;

/// <summary>What enemies burst into.</summary>
public sealed class DeathEffectsShowcase() : EffectSheet(
    0.9f, 4,
    EffectName.ZombieDiedParticle, EffectName.SpawnDeathZombie, EffectName.MachineDied, EffectName.BirdDied, EffectName.MushroomDied,
    EffectName.SnowmanDied, EffectName.BugDied, EffectName.FishDied, EffectName.InkDied, EffectName.AlienDied);
