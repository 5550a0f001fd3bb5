/*
 * Builds a game for service tests: the constructor fills the World's container with the real
 * installers and services, and puts test objects where the game would need a server, effects or
 * assets. The bench itself plays the level, the hero and the shop, so services read its properties
 * and hear the events raised by Complete, Fail and Buy. A test sets up configuration, calls Start
 * if it needs the started game, acts, and then reads the services. Started coin flights wait in a
 * queue until LandAll. Disposing the bench disposes its World.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Network;
using Zorvel.Framework.Vexo;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Equipment;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Rewards;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Meta.Checkpoint;
using Zorvel.Meta.Profile;
using Zorvel.Modes.Classic;
using Zorvel.Progress;
using Zorvel.Progress.Server;
using Zorvel.Services;
using Zorvel.Services.Balance;
using Zorvel.Services.Currencies;
using Zorvel.Services.Effects;
using Zorvel.Services.Icons;
using Zorvel.Services.Levels;
using Zorvel.Shop.Store;
using Zorvel.Tests.Config;
using Zorvel.Tests.Gameplay;

namespace Zorvel.Tests.Services;

/// <summary>A running game with the services of one mode, whose configuration starts empty and whose coins land when told to.</summary>
public sealed class ServiceBench : ILevelStages, IHeroStats, IPurchaseEvents, IDisposable
{
    /// <summary>
    /// Flights that have started but not landed, oldest first.
    /// </summary>
    private readonly Queue<CoinFlight> _flights = [];

    /// <summary>
    /// The mode selects the mode services and rewards and goes to the blocks handler. Property
    /// initializers have already run, so World, Kit, Equipment and the other tables exist before
    /// they are bound.
    /// </summary>
    public ServiceBench(GameMode gameMode = GameMode.Classic)
    {
        Container = World.Container;
        // Binding the bench is what lets services subscribe to its stage and purchase events.
        Container.BindInstance(this);
        Container.BindInstance(new ZorvelRuntimeService());
        Container.BindInstance<IVKManager>(Kit);
        Container.BindInstance(Audio);
        Container.BindInstance(TestKit.Production(World));
        Container.Install<ProgressInstaller>();
        Container.Install<ServicesInstaller>();
        Container.Install<ModeServicesInstaller>(gameMode);
        Container.Install<RewardsInstaller>(gameMode);
        Container.Bind<AdaptiveBalanceService>();
        // The score handler joins the container in classic mode only, so resolving it in another
        // mode depends on that mode's installers.
        if (gameMode == GameMode.Classic)
            Container.Bind<AdaptiveBalanceScoreHandler>();
        Container.Install<EquipmentInstaller>();
        Container.Bind<LootBoxProgressService>();
        Container.Bind<WeaponDetailsCurrencyService>();
        Container.Bind<WeaponDetailsGiveOutService>();
        Container.Bind<ClassicSummaryBuilderEmpty>();
        Container.Bind<ProfileConfigService>();
        Container.Bind<ProfileRewards>();
        Container.Bind<ProfileService>();
        Container.Bind<PlayerService>().With(new AvatarConfig([.. Enumerable.Range(1, 8).Select(number => new AvatarData($"face {number}", number == 1, ""))]));
        Container.BindInstance(StandIn.For<IExpRewardViewController>());
        // The lambda reads NameOnServer when it is called, so a test may set the name after the
        // bench is built.
        Container.BindInstance(StandIn.For<INakamaAccountService>(("GetDisplayName", () => Task.FromResult(NameOnServer))));
        Container.Bind<GameModesService>();
        Container.Bind<WeaponConfigService>();
        Container.Bind<WeaponLevelingService>();
        Container.BindInstance(StandIn.For<IBuffService>());
        Container.Bind<LevelSequenceService>();
        Container.Bind<RewardSequenceService>();
        // A single sequence without levels under key 0; tests that need levels replace Data[0].
        Container.BindInstance(new LevelSequenceList { Data = [new(0, new() { Name = "Main", BaseLevel = new Template("Level", () => new Node()) })] });
        // Holds the same object as StageRewards, so rewards that a test sets there later are the
        // ones the services find.
        Container.BindInstance(new RewardSequenceList { Data = [new(0, StageRewards)] });
        Container.BindInstance(new TestersSettings());
        Container.Bind<ToolbarService>();
        Container.BindInstance(StandIn.For<IEffectsService>());
        Container.BindInstance(StandIn.For<ICheckpointService>());
        Container.BindInstance(StandIn.For<IConnectionChecker>());
        Container.BindInstance(Icons);
        Container.BindInstance(Equipment);
        Container.BindInstance(Chances);
        Container.BindInstance(new LootBoxLevelProgressConfig([]));
        Container.BindInstance(new SlotUpgradeConfig { DustNeedToUpgradePerLevel = [0, 100, 200], DesignsNeedToUpgradePerLevel = [0, 1, 2] });
        Container.BindInstance(new SellStuffConfig([new(5, 5, 1, 1), new(20, 20, 3, 3)]));
        // Property getters are matched by their accessor name, with the prefix get_, which nameof
        // cannot give. Renaming such a property means changing the string by hand.
        Container.BindInstance(StandIn.For<IWeaponLevelKitService>(
            (nameof(IWeaponLevelKitService.GetMaxDistantWeapon), static () => WeaponType.MachineGun),
            ("get_AllOpenedWeaponTypes", () => AllOpenedWeaponTypes)));
        // Makes a new handler whenever the getter runs; what has to last between calls lives in
        // IBlocksProgress.
        Container.BindInstance(StandIn.For<IBlocksInteractionSystem>(
            ("get_BlocksProgressHandler", () => new BlocksProgressHandler(Get<IBlocksProgress>(), gameMode))));
        World.Resources.Add("Builds/VexoKitApp", () => new VexoKitApp { RuntimeEndpoint = "https://kit.test/runtime" });
        // Must name the same endpoint as the app resource above. It answers with success and an
        // empty body.
        World.Network.Route("https://kit.test/runtime", _ => new WebAnswer(200, []));
        // Covers each kind in Equipment, so a lookup by kind finds an entry. It can only run after
        // the installers, because Config is resolved from the container.
        Config.WeaponRarityEffectParamConfig.Data =
            [.. Equipment.Lists.Select(kind => new WeaponRarityEffectContainer { StuffType = kind.StuffType, ChangeFormulaLevel = 100 })];
        Config.SlotLevelLimitationConfig.Data = [new() { PlayerStuffType = PlayerStuffType.Weapon, Level = 5 }];
        // Gives the coins somewhere to fly: one target for each pair of bar and page.
        // Container.Inject is handed over so that the targets get their dependencies.
        foreach (var bar in Enum.GetValues<CoinBarType>())
        {
            foreach (var page in new[] { PageId.None, PageId.Battle, PageId.Shop })
                World.Scenes.Put(new Node { new FlightTarget { Bar = bar, Page = page } }, null, Container.Inject);
        }
        // Comes last, because resolving the handler needs the bindings above. From here on flights
        // are held back until a test lands them.
        Get<CoinFlightHandler>().OnFlightStarted += _flights.Enqueue;
    }

    public event Action<int>? OnStageCompleted;

    public event Action<int>? OnStageFailed;

    public event Action<float>? OnPurchaseCompleted;

    public World World { get; } = new(new WorldOptions { Scripted = true });

    public Container Container { get; }

    internal TestKit Kit { get; } = new();

    /// <summary>
    /// Three separate config objects for each kind, so tests can compare them by reference.
    /// Enum.GetValues returns values in ascending order, which keeps a list's index equal to the
    /// number of its kind.
    /// </summary>
    internal QuietAudio Audio { get; } = new();

    /// <summary>Three rarities of each kind.</summary>
    public AllPlayerStuffConfigLists Equipment { get; } = new([.. Enum.GetValues<PlayerStuffType>()
        .Where(kind => kind != PlayerStuffType.Random)
        .Select(kind => new PlayerStuffConfigList(kind, [new(), new(), new()]))]);

    /// <summary>
    /// Common has a drop chance of 0 and Great of 1, so a draw by these weights can only give
    /// Great.
    /// </summary>
    public LootBoxChancesConfig Chances { get; } = new(
        [new() { Chances = [new() { Rarity = ItemRarity.Common, DropChance = 0 }, new() { Rarity = ItemRarity.Great, DropChance = 1 }] }], []);

    public RewardSequence StageRewards { get; } = new() { Name = "Main" };

    /// <summary>
    /// One static instance shared by all benches; a change made to it in one test would reach the
    /// others.
    /// </summary>
    private static IconsConfig Icons { get; } = new()
    {
        Weapons = [], Currencies = new Dictionary<CurrencyType, string>(), Boosters = new Dictionary<BoosterType, string>(),
        Designs = new Dictionary<PlayerStuffType, DesignIcons>(), TotalFreeze = "", NoAds = "",
    };

    public IConfigService Config => Get<IConfigService>();

    /// <summary>The coins on their way.</summary>
    public IReadOnlyCollection<CoinFlight> Flights => _flights;

    public IReadOnlyList<WeaponType> AllOpenedWeaponTypes { get; set; } = WeaponTypes.All;

    public string? NameOnServer { get; set; }

    public int CurrentStageIndex { get; set; }

    public float FullHealth { get; set; } = 100;

    public float AttackPower { get; set; } = 10;

    public int BulletsPerShot => 1;

    public float ReloadTime => 1;

    /// <summary>
    /// Tests rely on repeated calls returning the same instance: they configure or fill a service
    /// through one call and read it through another.
    /// </summary>
    public T Get<T>() where T : class => Container.Resolve<T>();

    /// <summary>Ends the install, as the game does when a mode starts.</summary>
    public ServiceBench Start()
    {
        Container.Start();
        return this;
    }

    /// <summary>
    /// Empties the queue from the front, so coins land in the order they started. A flight started
    /// by a landing callback is landed in the same call.
    /// </summary>
    public void LandAll()
    {
        while (_flights.TryDequeue(out var flight))
            flight.Landed?.Invoke();
    }

    /// <summary>
    /// Runs 60 frames a second and rounds a part of a frame up: 0.5 gives 30 frames, 0.01 gives
    /// one, and zero or less gives none.
    /// </summary>
    public void Play(float seconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
            World.Frame();
    }

    /// <summary>
    /// Without a subscriber this does nothing, so the service under test has to be observing first.
    /// </summary>
    public void Complete(int stage) => OnStageCompleted?.Invoke(stage);

    public void Buy(float price) => OnPurchaseCompleted?.Invoke(price);

    public void Fail(int stage) => OnStageFailed?.Invoke(stage);

    public void Dispose() => World.Dispose();
}
