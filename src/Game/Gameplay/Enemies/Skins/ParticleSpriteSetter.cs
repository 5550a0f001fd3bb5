/*
 * Pairs renderers with particle groups by index and copies sprites across, so the renderers must
 * be dressed first; unequal counts change nothing.
 */
using Zorvel.Framework.Logging;

namespace Zorvel.Gameplay.Enemies;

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
            // A part without a sprite leaves its group as it was, and the later groups are still
            // set.
            if (SpriteRenderers[i].Sprite is { } sprite)
                ParticleSystemArrays[i].SetSprite(sprite);
        }
    }
}
