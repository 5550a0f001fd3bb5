namespace Zorvel.Services.Effects;

/// <summary>Plays the effects of the game.</summary>
public interface IEffectsService
{
    /// <summary>Loads all effects.</summary>
    Task Initialize();
}
