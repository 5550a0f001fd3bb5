using Zorvel.Content.Effects;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Showcases;

/// <summary>The effects of a showcase, made when they are asked for.</summary>
public sealed class StageEffects(World world) : IEffectsService
{
    public Task Initialize() => Task.CompletedTask;

    public EffectPlayer? GetEffect(EffectName effectName) =>
        AllEffects.ByName.TryGetValue(effectName, out var build) ? world.Scenes.Put(build(world)).Get<EffectPlayer>() : null;

    public EffectPlayer? GetUIEffect(EffectName effectName) => GetEffect(effectName);

    public void ReleaseLooseEffects()
    {
        // A stage has no level that could end.
    }
}
