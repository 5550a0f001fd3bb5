using Zorvel.Framework.Logging;

namespace Zorvel.Gameplay.Enemies;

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
