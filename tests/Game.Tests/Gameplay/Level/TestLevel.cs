using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Audio;
using Zorvel.Services.Balance;

namespace Zorvel.Tests.Gameplay;

/// <summary>
/// What the tower's services need around them. Blocks have 100 health and 10 more for each level. Weapons hit with 10, 20 and 30 at
/// their three levels, and twice as hard with each stage.
/// </summary>
internal sealed class TestLevel
{
    public ZorvelRuntimeService Runtime { get; } = new();

    /// <summary>The roulette and the buttons of blocks, in the order in which they were shown.</summary>
    public List<string> Opened { get; } = [];

    public Tower Tower => Runtime.Level.Tower;

    /// <summary>Binds everything and builds the tower from what is saved.</summary>
    public void Start(Container container)
    {
        // This Runtime is handed in so that the services and the Tower property look at the same
        // level.
        TestTower.BindServices(container, Runtime);
        container.BindInstance(TestTower.Templates);
        container.BindInstance(new PlayerOnTowerConfig { startHealth = 100 });
        container.BindInstance(StandIn.For<IBoosterService>());
        // Block health comes from this lambda: level 0 gives 100 and level 2 gives 120.
        container.BindInstance(new UpgradeBlocksService(
            null!, StandIn.For<IAdaptiveBalanceService>((nameof(IAdaptiveBalanceService.GetBlockHp), static (int level) => 100f + 10 * level))));
        container.BindInstance(StandIn.For<IWeaponLevelKitService>(
            (nameof(IWeaponLevelKitService.TryWaitForWeaponRoulette), ShowRoulette)));
        container.BindInstance(StandIn.For<IBlockCustomizationService>(
            (nameof(IBlockCustomizationService.OpenCustomizationPanelFor), OpenPanel)));
        container.Bind<PlayerOnTowerFactory>();
        container.Bind<PlayerOnTowerService>();
        container.Bind<HeroStats>();
        container.Bind<BlocksFactory>();
        BindWeapons(container);
        container.Bind<BlocksProgressHandler>().With(GameMode.Classic);
        container.Bind<TowerSystemInteractionsService>();
        container.Bind<TowerBlocksService>();

        var tower = new TowerFactory(TestTower.Templates, container).CreateTower(TestTower.Config, null, 0);
        tower.TakeUp(container.Resolve<PlayerOnTowerService>().CreateNew(tower.PlayerParentTransform, null));
        // The record from TestTower.Under has a null CurrentLvl; the copy puts an object there, so
        // code may reach CurrentLvl itself, though its listed members stay null.
        Runtime.LevelIfBuilt = TestTower.Under(tower) with
        {
            CurrentLvl = new LevelData
            {
                Parallax = null!, Roads = null!, Ceiling = null!, ShadowsPool = null!, RoadEffectsPool = null!, ContentTransform = null!,
                EnemyTowersParent = null!, RoadBottomPoint = null!,
            },
        };
        // Tower goes through Runtime.Level, so this has to follow the assignment of LevelIfBuilt.
        // The block service starts last, when the saved blocks already stand.
        container.Resolve<IBlocksInteractionSystem>().RestoreBlocks(Tower);
        container.Resolve<TowerBlocksService>().Initialize();
    }

    private static void BindWeapons(Container container)
    {
        // One row for each attack, each with a coefficient of 2 per stage: the second row at stage
        // 3 gives 20 * 2 * 2 * 2 = 160.
        var strengths = new WeaponParamConfig { Data = [.. new[] { 10, 20, 30 }.Select(Row)] };
        container.BindInstance(StandIn.For<IConfigService>(
            ("get_WeaponParamConfig", () => strengths), ("get_WeaponGlobalLevelingConfig", static () => new WeaponGlobalLevelingConfig())));
        // All three names are the one key of the template dictionary below, so each of them leads
        // to TestWeapon.Template.
        container.BindInstance(new WeaponConfigList([new(WeaponType.Saw, ["saw", "saw", "saw"])]));
        container.BindInstance(new WeaponTemplates(new Dictionary<string, Template> { ["saw"] = TestWeapon.Template }));
        container.BindInstance(new WeaponLoopSounds(null!, null!, null!, null!));
        container.BindInstance(new WeaponLevelingService(container.Resolve<IConfigService>(), StandIn.For<IWeaponProgress>(), null!, null!, null!));
        container.BindInstance(StandIn.For<IBuffService>());
        container.Bind<WeaponConfigService>();
        container.Bind<WeaponWorth>();
        container.Bind<WeaponFactory>();
        container.Bind<WeaponService>();

        static WeaponParamConfig.WeaponData Row(int attack) =>
            new() { WeaponType = WeaponType.Saw, AttackConfig = new() { StartAttackPower = attack, UpgradeCoef = 2 } };
    }

    /// <summary>
    /// Notes the roulette for a first block only, and returns a finished task so that a caller
    /// awaiting it goes on without a frame passing.
    /// </summary>
    private Task ShowRoulette(bool isFirstBlock)
    {
        if (isFirstBlock)
            Opened.Add("roulette");
        return Task.CompletedTask;
    }

    /// <summary>
    /// Reads the block's order at the moment of the call, so an entry such as "panel 0 armed" keeps
    /// the place the block had then, even if it moves later.
    /// </summary>
    private void OpenPanel(Block block, bool weaponChosen, bool playAnimation) =>
        Opened.Add($"panel {block.BlockData.orderInTower}{(weaponChosen ? " armed" : "")}");
}
