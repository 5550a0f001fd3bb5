using Zorvel.Framework.Application;
using Zorvel.Gameplay.Towers;
using Zorvel.Services.Analytics;

namespace Zorvel.Modes;

/// <summary>Finds the services of the mode that runs now, for those who stand outside of it.</summary>
public static class GameModesExtension
{
    /// <summary>Fails while no mode runs.</summary>
    public static IBlocksInteractionSystem BlocksInteractionSystem(this IGameModesService modes) =>
        modes.Need<IBlocksInteractionSystem>();

    /// <summary>None while no mode runs.</summary>
    public static AnalyticsService? AnalyticsService(this IGameModesService modes) => modes.Find<AnalyticsService>();

    /// <summary>Whether a battle runs.</summary>
    public static bool IsInGameLoopState(this IGameModesService modes) => modes.RunningMachine()?.ActiveState is IGameLoopState;

    private static T? Find<T>(this IGameModesService modes) where T : class => modes.RunningMachine()?.Resolve<T>();

    private static T Need<T>(this IGameModesService modes) where T : class =>
        modes.Find<T>() ?? throw new ArgumentOutOfRangeException();

    private static ModeStateMachine? RunningMachine(this IGameModesService modes) =>
        modes.ZorvelStateMachine?.Resolve<GameStateMachine>().ActiveState switch
        {
            LoadZorvelState => modes.ZorvelStateMachine,
            LoadBossModeState => modes.BossStateMachine,
            _ => null,
        };
}
