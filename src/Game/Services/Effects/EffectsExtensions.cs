using System.Numerics;

namespace Zorvel.Services.Effects;

public static class EffectsExtensions
{
    /// <summary>Plays an effect once at a place of the world.</summary>
    /// <param name="parent">What it hangs on, if that is still there.</param>
    public static EffectPlayer? PlayAt(this IEffectsService effectsService, EffectName effectName, Vector2 place, Node? parent = null)
    {
        if (effectsService.GetEffect(effectName) is not { } effect)
            return null;
        if (Exists(parent))
            effect.Node.SetParent(parent);
        effect.Node.Position = place;
        effect.Play();
        return effect;
    }
}
