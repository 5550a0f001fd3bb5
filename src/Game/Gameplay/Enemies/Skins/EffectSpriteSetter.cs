/*
 * Puts a given sprite first in the sprite lists of two separate sets of particle systems; later
 * pictures stay, and an empty set is left alone.
 */
namespace Zorvel.Gameplay.Enemies;

/// <summary>Gives an effect the look of whoever caused it.</summary>
public sealed class EffectSpriteSetter : Component
{
    public IReadOnlyList<ParticleSystem> MainEffectParticles { get; init; } = [];
    public IReadOnlyList<ParticleSystem> AdditiveEffectParticles { get; init; } = [];

    public void SetSpriteForMainParticle(Sprite sprite) => MainEffectParticles.SetSprite(sprite);

    public void SetSpriteForAdditiveParticle(Sprite sprite) => AdditiveEffectParticles.SetSprite(sprite);
}
