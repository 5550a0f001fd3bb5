/*
 * Answers every request for an effect with null and keeps no state, so gameplay code runs without
 * effects.
 */
using Zorvel.Services.Effects;

namespace Zorvel.Tests.Gameplay;

internal sealed class NoEffects : IEffectsService
{
    public Task Initialize() => Task.CompletedTask;

    public EffectPlayer? GetEffect(EffectName effectName) => null;

    public EffectPlayer? GetUIEffect(EffectName effectName) => null;

    public void ReleaseLooseEffects()
    {
    }
}
