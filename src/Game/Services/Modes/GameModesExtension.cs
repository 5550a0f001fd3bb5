using Zorvel.Data;

namespace Zorvel.Services;

/// <summary>Finds the services of the mode that runs now, for those who stand outside of it.</summary>
public static class GameModesExtension
{
    /// <summary>Whether a battle runs.</summary>
    public static bool IsInGameLoopState(this IGameModesService modes) => modes.RunningMachine()?.ActiveState is IGameLoopState;

    public static T? Find<T>(this IGameModesService modes) where T : class => modes.RunningMachine()?.Resolve<T>();

    public static T Need<T>(this IGameModesService modes) where T : class =>
        modes.Find<T>() ?? throw new InvalidOperationException("No mode runs.");

    /// <summary>None while one mode has been left and the next is still loading.</summary>
    public static ModeStateMachine? RunningMachine(this IGameModesService modes) =>
        modes.ChosenMachine() is { CancellationToken.IsCancellationRequested: false } machine ? machine : null;

    private static ModeStateMachine? ChosenMachine(this IGameModesService modes) =>
        modes.ZorvelStateMachine?.Resolve<IModeSwitch>().RunningMode switch
        {
            GameMode.Classic => modes.ZorvelStateMachine,
            GameMode.Boss => modes.BossStateMachine,
            _ => null,
        };
}
