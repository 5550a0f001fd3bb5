namespace Zorvel.Services.App;

/// <summary>Shows the update window over the loading screen.</summary>
public interface IAppUpdateQuestion
{
    /// <summary>Whether there is still a loading screen that can carry the window.</summary>
    bool CanAsk { get; }

    /// <summary>Completes with the answer: true just before the game is left for the store, false when the window is closed.</summary>
    /// <param name="isForced">The player cannot close the window.</param>
    Task<bool> Ask(bool isForced);
}
