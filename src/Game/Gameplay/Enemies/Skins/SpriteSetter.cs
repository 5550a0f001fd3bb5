using Zorvel.Framework.Logging;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Copies what a dressed look shows onto something else.</summary>
public abstract class SpriteSetter : Component
{
    public required IReadOnlyList<SpriteView> SpriteRenderers { get; init; }

    public abstract void SetSprites();
}

/// <summary>Gives masks the shape of a look's parts.</summary>
public sealed class MaskSpriteSetter : SpriteSetter
{
    /// <summary>One for each part.</summary>
    public required IReadOnlyList<SpriteMask> SpriteMasks { get; init; }

    public override void SetSprites()
    {
        if (SpriteMasks.Count != SpriteRenderers.Count)
        {
            Log.Gameplay.Error($"{Node.Name} can't load data into MaskSpriteSetter!");
            return;
        }
        for (var i = 0; i < SpriteMasks.Count; i++)
            SpriteMasks[i].Sprite = SpriteRenderers[i].Sprite;
    }
}

/// <summary>Lets particles look like a look's parts.</summary>
public sealed class ParticleSpriteSetter : SpriteSetter
{
    /// <summary>One group for each part.</summary>
    public required IReadOnlyList<IReadOnlyList<ParticleSystem>> ParticleSystemArrays { get; init; }

    public override void SetSprites()
    {
        if (ParticleSystemArrays.Count != SpriteRenderers.Count)
        {
            Log.Gameplay.Error($"{Node.Name} can't load data into ParticleSpriteSetter!");
            return;
        }
        for (var i = 0; i < ParticleSystemArrays.Count; i++)
        {
            if (SpriteRenderers[i].Sprite is { } sprite)
                ParticleSystemArrays[i].SetSprite(sprite);
        }
    }
}

/// <summary>Gives an effect the look of whoever caused it.</summary>
public sealed class EffectSpriteSetter : Component
{
    public IReadOnlyList<ParticleSystem> MainEffectParticles { get; init; } = [];
    public IReadOnlyList<ParticleSystem> AdditiveEffectParticles { get; init; } = [];

    public void SetSpriteForMainParticle(Sprite sprite) => MainEffectParticles.SetSprite(sprite);

    public void SetSpriteForAdditiveParticle(Sprite sprite) => AdditiveEffectParticles.SetSprite(sprite);
}

/// <summary>Restyles particles.</summary>
public static class ParticleSprites
{
    /// <summary>Makes a sprite the first picture of all these systems.</summary>
    public static void SetSprite(this IEnumerable<ParticleSystem> particles, Sprite sprite)
    {
        foreach (var system in particles)
        {
            if (system.Sprites is not [var first, ..] || first != sprite)
                system.Sprites = [sprite, .. system.Sprites.Skip(1)];
        }
    }
}
