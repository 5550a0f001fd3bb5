namespace Zorvel.Services.Effects;

/// <summary>Hands out effects by name, from pools. Place one, then play it; it goes back by itself.</summary>
public interface IEffectsService
{
    /// <summary>Loads all effects.</summary>
    Task Initialize();

    /// <summary>None if there is no such effect.</summary>
    EffectPlayer? GetEffect(EffectName effectName);

    /// <summary>The same for effects of the interface.</summary>
    EffectPlayer? GetUIEffect(EffectName effectName);

    /// <summary>Ends those of the world that hang on nothing, and so would outlast their level.</summary>
    void ReleaseLooseEffects();
}
