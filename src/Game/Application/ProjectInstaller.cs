using Zorvel.Config;
using Zorvel.Config.Overrides;
using Zorvel.Config.Sources;
using Zorvel.Config.Tables;
using Zorvel.DevTools;
using Zorvel.Framework;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Scenes;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;
using Zorvel.Meta.Profile;
using Zorvel.Meta.Quests;
using Zorvel.Meta.Roadmap;
using Zorvel.Modes.Classic;
using Zorvel.Modes.Loading;
using Zorvel.Offers;
using Zorvel.Progress;
using Zorvel.Progress.Local;
using Zorvel.Progress.Server;
using Zorvel.Services;
using Zorvel.Services.Audio;
using Zorvel.Services.Effects;
using Zorvel.Services.Icons;
using Zorvel.Services.Levels;
using Zorvel.Shop;
using Zorvel.Ui;
using Zorvel.Ui.Panels;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Application;

/// <summary>
/// Binds the services of the whole application, group by group; their order is the order in which the eager ones are
/// created. The last group starts the application's state machine.
/// </summary>
public sealed class ProjectInstaller : Component, IInstaller
{
    public required GlobalFactoryConfig GlobalFactoryConfig { get; init; }
    public required PanelsStaticData PanelsStaticData { get; init; }
    public required BuildEnvironmentConfig BuildEnvironmentConfig { get; init; }
    public required ServerConfig ServerConfig { get; init; }
    public required InGameDebugConfig InGameDebugConfig { get; init; }

    public required IconsConfig IconsConfig { get; init; }
    public required EffectsConfig EffectsConfig { get; init; }
    public required EnemyBehaviourConfig EnemyBehaviourConfig { get; init; }

    /// <summary>Every level of the classic mode is built on it.</summary>
    public required Template BaseLevel { get; init; }

    public void InstallBindings(Container container)
    {
        var config = ConfigAssets.Of(World);
        container.Install(new DevToolsInstaller(InGameDebugConfig));
        BindGlobalFactory(container);
        BindCameraService(container);
        BindGlobalServices(container, config);
        BindInstallers(container);
        BindBuild(container);
        BindSessionService(container);
        ShopInstaller.BindApplication(container, config);
        OffersInstaller.BindApplication(container, config.StarterPack);
        container.Bind<ISceneLoader, SceneLoader>();
        container.Bind<IGlobalRuntimeService, GlobalRuntimeService>();
        container.Bind<IGameModesService, GameModesService>();
        container.Bind<ModeChange>();
        container.Bind<ConnectionChecker>();
        BindUI(container);
        container.Bind<IEffectsService, EffectsService>();
        BindRemoteConfigService(container);
        container.Bind<RoadmapService>();
        BindBattle(container);
        BindStateMachine(container);
    }

    protected override void OnCreate() => Node.KeepForever();

    protected override void OnQuit()
    {
        if (World.Container.TryResolve<IGameModesService>() is not { } modes)
            return;
        // Whoever closes the window in a battle has left it.
        World.Container.Resolve<EndAttemptService>().EndAttempt();
        modes.ZorvelStateMachine?.StopMachine();
        modes.BossStateMachine?.StopMachine();
        modes.StoryStateMachine?.StopMachine();
    }

    private void BindGlobalFactory(Container container) =>
        container.Bind<IGlobalFactory, GlobalFactory>().With(GlobalFactoryConfig).Eager();

    private static void BindCameraService(Container container)
    {
        container.Bind<CameraService>().Eager();
        container.Bind<ShakeCameraService>().Eager();
    }

    private void BindGlobalServices(Container container, ConfigAssets config)
    {
        container.Bind<AppUpdateQuestion>();
        container.Bind<AppService>().Eager();
        container.Bind<ConfigurationService>().Eager();
        container.Bind<LocalizationService>().Eager();
        container.Bind<LevelSequenceService>().Eager();
        container.Bind<RewardSequenceService>().Eager();
        container.BindInstance(config);
        container.BindInstance(LevelsOf(config));
        container.BindInstance(RewardsOf(config));
        container.Bind<SoundConfigProvider>().With(config.Sounds);
        container.BindInterfaces<AudioService>().Eager();
        container.Bind<IUpdateRunnerService, UpdateRunnerService>();
        container.Bind<PlayerService>().With(config.Avatars).Eager();
        container.Bind<TriesCounterService>();
        DailyQuestsInstallers.BindApplication(container);
        container.Bind<ToolbarService>();
        container.Bind<PreLevelPages>();
        container.Bind<RedirectUIService>();
        container.Bind<TutorialService>();
    }

    private static void BindInstallers(Container container)
    {
        container.Install<ServicesInstaller>();
        container.Install<BackendInstaller>();
        container.Install<ProgressInstaller>();
        container.Bind<SaveMender>();
        container.Bind<StoredMoments>();
        container.Install<ExecutionInstaller>();
        container.Install<WeaponsInstaller>();
    }

    private void BindBuild(Container container)
    {
        container.BindInstance(ServerConfig);
        container.BindInstance(IconsConfig);
        container.BindInstance(EffectsConfig);
        container.BindInstance(BuildEnvironmentConfig);
    }

    private static void BindSessionService(Container container) => container.BindInterfaces<SessionService>().Eager();

    private void BindUI(Container container)
    {
        container.Bind<IPanelService, PanelService>();
        container.Bind<IUIFactory, UIFactory>();
        container.Bind<IPanelStorage, PanelStorage>();
        container.BindInstance(PanelsStaticData);
    }

    private void BindRemoteConfigService(Container container)
    {
        container.Bind<GoogleConfigService>().With(new GoogleSheets(World.Network, SpreadsheetConfig.Instance), World.Storage).Eager();
        if (BuildEnvironmentConfig.IsPrototype)
            container.Bind<LocalConfigService>().Eager();
        else
            container.Bind<RemoteConfigService>().Eager();
    }

    /// <summary>What the battles of all modes share.</summary>
    private void BindBattle(Container container)
    {
        World.Physics.Collisions = PlayerLayers.Collisions;
        container.Bind<LevelLoadingService>();
        container.BindInstance(EnemyBehaviourConfig);
    }

    private static void BindStateMachine(Container container)
    {
        container.Bind<CameraStart>();
        container.Bind<ConfigurationStart>();
        container.Bind<OnlineStart>();
        container.Bind<MainServicesStart>();
        container.Bind<AdditionalServicesStart>();
        container.Bind<GameStateMachine>();
        container.Resolve<GameStateMachine>().EnterState<BootstrapState>();
    }

    private LevelSequenceList LevelsOf(ConfigAssets config)
    {
        return new LevelSequenceList
        {
            Data = [new(0, Sorted("Classic", static levels => levels))],
            Debug = [new(0, Sorted("Round the worlds", RoundTheWorlds))],
        };

        LevelSequence Sorted(string name, Func<IEnumerable<LevelContainer>, IEnumerable<LevelContainer>> sort) =>
            Of(name, sort(config.Levels), withBosses: new(() => Of(name, sort(config.LevelsWithBosses), withBosses: null)));

        LevelSequence Of(string name, IEnumerable<LevelContainer> classic, Lazy<LevelSequence>? withBosses) => new()
        {
            Name = name, BaseLevel = BaseLevel, LevelContainer = [.. classic], LevelBossContainer = [.. config.BossLevels],
            WithBosses = withBosses,
        };
    }

    /// <summary>For testers: the first level of each world, then the second of each, and so on.</summary>
    private static IEnumerable<LevelContainer> RoundTheWorlds(IEnumerable<LevelContainer> levels) => levels
        .GroupBy(static level => level.LevelConfig.World.Name)
        .SelectMany(static world => world.Index())
        .OrderBy(static level => level.Index)
        .Select(static level => level.Item);

    private static RewardSequenceList RewardsOf(ConfigAssets config) =>
        new() { Data = [new(0, config.StageRewards)], Debug = [new(0, config.StageRewards)] };
}
