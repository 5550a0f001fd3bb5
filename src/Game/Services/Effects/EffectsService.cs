namespace Zorvel.Services.Effects;

public sealed class EffectsService : IEffectsService
{
    public Task Initialize() => Task.CompletedTask;

    public EffectPlayer? GetEffect(EffectName effectName) => null;

    public EffectPlayer? GetUIEffect(EffectName effectName) => null;
}
