using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Modes;
using Zorvel.Services;
using Zorvel.Services.Balance;

namespace Zorvel.Tests.Gameplay;

/// <summary>What the tower's services need around them. Blocks have 100 health and 10 more for each level.</summary>
internal sealed class TestLevel
{
    public ZorvelRuntimeService Runtime { get; } = new();

    /// <summary>The roulette and the buttons of blocks, in the order in which they were shown.</summary>
    public List<string> Opened { get; } = [];

    public Tower Tower => Runtime.Level.Tower;

    /// <summary>Binds everything and builds the tower from what is saved.</summary>
    public void Start(Container container)
    {
        TestTower.BindServices(container, Runtime);
        container.BindInstance(TestTower.Templates);
        container.BindInstance(new PlayerOnTowerConfig { startHealth = 100 });
        container.BindInstance(StandIn.For<IBoosterService>());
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
        container.Bind<TestWeapons>();
        container.Bind<TowerSystemInteractionsService>().With(GameMode.Classic);
        container.Bind<TowerBlocksService>();

        var tower = new TowerFactory(TestTower.Templates, container).CreateTower(TestTower.Config, null, 0);
        tower.TakeUp(container.Resolve<PlayerOnTowerService>().CreateNew(tower.PlayerParentTransform, null));
        Runtime.LevelIfBuilt = TestTower.Under(tower);
        container.Resolve<IBlocksInteractionSystem>().RestoreBlocks(Tower);
        container.Resolve<TowerBlocksService>().Initialize();
    }

    private Task ShowRoulette(bool isFirstBlock)
    {
        if (isFirstBlock)
            Opened.Add("roulette");
        return Task.CompletedTask;
    }

    private void OpenPanel(Block block, bool weaponChosen, bool playAnimation) =>
        Opened.Add($"panel {block.BlockData.orderInTower}{(weaponChosen ? " armed" : "")}");
}
