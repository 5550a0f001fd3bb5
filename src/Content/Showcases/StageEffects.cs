using Zorvel.Content.Effects;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Showcases;

/// <summary>The effects that showcases of the tower need, made when they are asked for.</summary>
public sealed class StageEffects(World world) : IEffectsService
{
    public Task Initialize() => Task.CompletedTask;

    public EffectPlayer? GetEffect(EffectName effectName) => effectName == EffectName.DestroyBlock
        ? world.Scenes.Put(TowerEffects.DestroyBlock(world)).Get<EffectPlayer>()
        : null;

    public EffectPlayer? GetUIEffect(EffectName effectName) => null;
}
