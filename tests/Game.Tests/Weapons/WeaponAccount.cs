using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Tests.Weapons;

/// <summary>The services of weapons for one player, whose tables and save a test fills.</summary>
internal sealed class WeaponAccount : IDisposable
{
    private readonly World _world = new();
    private readonly Dictionary<WeaponType, int> _levels = [];
    private readonly Dictionary<WeaponType, int> _details = [];
    private readonly Dictionary<CurrencyType, long> _money = [];
    private readonly BattleModel _battle = new();
    private readonly BossModel _boss = new();

    public WeaponAccount(GameMode gameMode = GameMode.Classic)
    {
        // The lambdas look the values up at each call, so changes made after construction count at
        // once. A weapon without an entry has level 1 but 0 details.
        var progress = StandIn.For<IWeaponProgress>(
            ("get_Model", () => Model),
            (nameof(IWeaponProgress.GetWeaponLevel), (WeaponType type) => _levels.GetValueOrDefault(type, 1)),
            (nameof(IWeaponProgress.SetWeaponLevel), (WeaponType type, int level, bool _) => _levels[type] = level),
            (nameof(IWeaponProgress.GetDetailsCount), (WeaponType type) => _details.GetValueOrDefault(type)),
            (nameof(IWeaponProgress.SetDetailsCount), (WeaponType type, int count, bool _) => _details[type] = count));
        // The mode is ignored: both modes draw on one amount for each currency, which starts at 0.
        var money = StandIn.For<ICurrencyProgress>(
            (nameof(ICurrencyProgress.GetAmount), (CurrencyType type, GameMode _) => _money.GetValueOrDefault(type)),
            (nameof(ICurrencyProgress.SetAmount), (CurrencyType type, long amount, GameMode _) => _money[type] = amount));
        var config = StandIn.For<IConfigService>(
            ("get_WeaponLevelKitConfig", () => Kits), ("get_WeaponGlobalLevelingConfig", () => Levels), ("get_WeaponParamConfig", () => Strengths));

        var container = _world.Container;
        container.BindInstance(progress);
        container.BindInstance(money);
        container.BindInstance(config);
        // Holds the same two models that LevelShowNumber writes to, so a level set later is seen
        // here too.
        container.BindInstance(new GeneralProgressService(
            null!, StandIn.For<IBattleProgress>(("get_Model", () => _battle)), StandIn.For<IBossProgress>(("get_Model", () => _boss))));
        // Show finishes at once, so whoever awaits the roulette goes on without a delay.
        container.BindInstance(StandIn.For<IWeaponRoulette>((nameof(IWeaponRoulette.Show), Show)));
        container.BindInstance(StandIn.For<IBoosterService>());
        container.BindInstance(StandIn.For<IZorvelRuntimeService>());
        container.BindInstance(StandIn.For<IWeaponInteractionSystem>());
        container.BindInstance(Configs);
        container.BindInstance(new WeaponTemplates(new Dictionary<string, Template>()));
        container.BindInstance(new HardCurrencyService(null!, money, _world, null!, null!));
        container.Bind<GearsCurrencyService>();
        container.Bind<WeaponConfigService>();
        container.BindInstance(new TutorialService(new TutorialProgress()));
        container.Install<ModeWeaponsInstaller>(gameMode);
        // Resolved only now, when the bindings are in place, and before a test can upgrade
        // anything, so the list misses no buff. A buff upgraded twice is listed twice.
        Get<WeaponLevelingService>().OnBuffUpgraded += (_, buff) => RefreshedBuffs.Add(buff);
    }

    /// <summary>
    /// One list shared by all accounts, so a test must not alter it. Saw is the type with two ids,
    /// for cases in which a weapon has more than one.
    /// </summary>
    public static WeaponConfigList Configs { get; } = new(
    [
        new(WeaponType.Saw, ["saw", "saw-2"]), new(WeaponType.Shocker, ["shocker"]),
        new(WeaponType.FlameThrower, ["flame"]), new(WeaponType.MachineGun, ["gun"]),
    ]);

    public WeaponModel Model { get; } = new();
    public WeaponLevelKitConfig Kits { get; } = new();
    public WeaponGlobalLevelingConfig Levels { get; } = new();
    public WeaponParamConfig Strengths { get; } = new();
    public List<BuffType> RefreshedBuffs { get; } = [];

    /// <summary>In both modes.</summary>
    public int LevelShowNumber
    {
        // The shown number counts from 1 and the boss index from 0: setting 5 gives a
        // LevelShowNumber of 5 and a LevelIndex of 4.
        set => (_battle.LevelShowNumber, _boss.LevelIndex) = (value, value - 1);
    }

    /// <summary>The kits that the roulette has shown.</summary>
    public List<WeaponType[]> Dealt { get; } = [];

    public T Get<T>() where T : class => _world.Container.Resolve<T>();

    public void Dispose() => _world.Dispose();

    private Task Show(IReadOnlyList<WeaponConfig> kit)
    {
        // Keeps the types in an array of its own, so the record stays as it was even if the caller
        // changes the kit afterwards.
        Dealt.Add([.. kit.Select(config => config.WeaponType)]);
        return Task.CompletedTask;
    }
}
