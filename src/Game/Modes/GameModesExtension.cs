using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Offers.EvolutionPack;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;
using Zorvel.Services.Levels;
using Zorvel.Shop.Equipment;

namespace Zorvel.Modes;

/// <summary>
/// Finds the services of the mode that runs now, for those who stand outside of it. While no mode runs, some are none
/// and the others fail.
/// </summary>
public static class GameModesExtension
{
    public static EnemyFactory EnemyFactory(this IGameModesService modes) => modes.Need<EnemyFactory>();

    public static EnemiesController EnemiesController(this IGameModesService modes) => modes.Need<EnemiesController>();

    public static IBlocksInteractionSystem BlocksInteractionSystem(this IGameModesService modes) => modes.Need<IBlocksInteractionSystem>();

    public static IWeaponInteractionSystem WeaponInteractionSystem(this IGameModesService modes) => modes.Need<IWeaponInteractionSystem>();

    public static WeaponService WeaponService(this IGameModesService modes) => modes.Need<WeaponService>();

    public static WeaponLevelingService WeaponLevelingService(this IGameModesService modes) => modes.Need<WeaponLevelingService>();

    public static WeaponDetailsCurrencyService WeaponDetailsCurrencyService(this IGameModesService modes) =>
        modes.Need<WeaponDetailsCurrencyService>();

    public static TowerBlocksService TowerBlocksService(this IGameModesService modes) => modes.Need<TowerBlocksService>();

    public static IZorvelRuntimeService ZorvelRuntimeService(this IGameModesService modes) => modes.Need<IZorvelRuntimeService>();

    public static PlayerStuffService? PlayerStuffService(this IGameModesService modes) => modes.Find<PlayerStuffService>();

    public static SlotService? SlotService(this IGameModesService modes) => modes.Find<SlotService>();

    public static IBuffService? BuffService(this IGameModesService modes) => modes.Find<IBuffService>();

    public static CameraFollowService? CameraFollowService(this IGameModesService modes) => modes.Find<CameraFollowService>();

    public static LevelProgressService? LevelProgressService(this IGameModesService modes) => modes.Find<LevelProgressService>();

    public static LevelCompleteService? LevelCompleteService(this IGameModesService modes) => modes.Find<LevelCompleteService>();

    public static GeneralCoinsService? GeneralCoinsService(this IGameModesService modes) => modes.Find<GeneralCoinsService>();

    public static AnalyticsService? AnalyticsService(this IGameModesService modes) => modes.Find<AnalyticsService>();

    public static IEvoPackService? EvoPackService(this IGameModesService modes) =>
        modes.RunningMachine() == modes.ZorvelStateMachine ? modes.Find<IEvoPackService>() : null;

    /// <summary>Whether a battle runs.</summary>
    public static bool IsInGameLoopState(this IGameModesService modes) => modes.RunningMachine()?.ActiveState is IGameLoopState;

    public static T? Find<T>(this IGameModesService modes) where T : class => modes.RunningMachine()?.Resolve<T>();

    public static T Need<T>(this IGameModesService modes) where T : class =>
        modes.Find<T>() ?? throw new ArgumentOutOfRangeException();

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
