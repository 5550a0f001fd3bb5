using System.Numerics;

namespace Zorvel.Gameplay.Enemies;

/// <summary>What is seen where an attack lands: a pooled effect, in the enemy's own pictures if it has any.</summary>
public sealed record HitEffect(Template Template, Sprite? MainSprite = null, Sprite? AdditiveSprite = null)
{
    /// <param name="pools">Where the effect comes from.</param>
    /// <param name="position">In the world.</param>
    /// <param name="sortingOrder">Where it is drawn.</param>
    /// <param name="carrier">What it moves on with.</param>
    public void Play(IBulletsPoolService pools, Vector2 position, int sortingOrder, Node? carrier = null)
    {
        var effect = pools.GetBulletEffect(Template);
        if (MainSprite != null)
            effect.Get<EffectSpriteSetter>()?.SetSpriteForMainParticle(MainSprite);
        if (AdditiveSprite != null)
            effect.Get<EffectSpriteSetter>()?.SetSpriteForAdditiveParticle(AdditiveSprite);
        effect.Get<EffectParentSetter>()?.SetParent(carrier);
        effect.Play(position, sortingOrder);
    }
}

/// <summary>Lets what an effect has already thrown out move on with whoever was hit.</summary>
public sealed class EffectParentSetter : Component
{
    public required IReadOnlyList<ParticleSystem> EffectParticles { get; init; }

    public void SetParent(Node? parent)
    {
        foreach (var particles in EffectParticles)
            particles.Carrier = parent;
    }
}
