/*
 * Plays several services of a level in one object: runtime, balance, weapon roulette, block panel
 * and boosters. Start binds this object along with the real tower services, builds the tower and
 * its hero, and then restores the saved blocks. Calls to the roulette and the panel come back here
 * and are written to Opened in order.
 */
using Zorvel.Config;
using Zorvel.Gameplay.Abilities;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Modes;
using Zorvel.Services;
using Zorvel.Ui;
using WeaponData = Zorvel.Gameplay.Weapons.WeaponData;

namespace Zorvel.Tests.Gameplay;

/// <summary>What the tower's services need around them. Blocks have 100 health and 10 more for each level.</summary>
internal sealed class TestLevel : IZorvelRuntimeService, IAdaptiveBalanceService, IWeaponLevelKitService, IBlockCustomizationService, IBoosterService
{
    /// <summary>
    /// Null until Start has built the tower; the hero below is set there too.
    /// </summary>
    public Tower Tower { get; set; } = null!;
    public PlayerOnTower Player { get; set; } = null!;
    public BaseEnemiesController CurrentEnemiesController { get; set; } = null!;
    public IZorvelGamePanel GamePanel { get; set; } = null!;
    public TowerConfig TowerConfig => TestTower.Config;

    public List<string> Opened { get; } = [];

    /// <summary>Binds everything; the tower is built from what is saved.</summary>
    public void Start(Container container)
    {
        TestTower.BindServices(container);
        container.BindInstance(TestTower.Templates);
        container.BindInstance(new PlayerOnTowerConfig { startHealth = 100 });
        // Bound before the factories and services are resolved, since they may ask for the
        // interfaces this object implements.
        container.BindInstance(this);
        container.BindInstance(new UpgradeBlocksService(null!, this));
        container.Bind<PlayerOnTowerFactory>();
        container.Bind<PlayerOnTowerService>();
        container.Bind<BlocksFactory>();
        container.Bind<TestWeapons>();
        container.Bind<TowerSystemInteractionsService>().With(GameMode.Classic);
        container.Bind<TowerBlocksService>();
        // The order matters: the hero needs the tower's parent transform, the tower must take him
        // up before blocks are restored under him, and the block service starts when they stand.
        Tower = new TowerFactory(TestTower.Templates, container).CreateTower(TowerConfig, null, 0);
        Player = container.Resolve<PlayerOnTowerService>().CreateNew(Tower.PlayerParentTransform, null);
        Tower.TakeUp(Player);
        container.Resolve<IBlocksInteractionSystem>().RestoreBlocks(Tower);
        container.Resolve<TowerBlocksService>().Initialize();
    }

    /// <summary>
    /// Level 0 gives 100 and level 2 gives 120.
    /// </summary>
    float IAdaptiveBalanceService.GetBlockHp(int level) => 100 + 10 * level;

    /// <summary>
    /// The finished task lets an awaiting caller go on at once, so a test needs no frames for the
    /// roulette.
    /// </summary>
    Task IWeaponLevelKitService.TryWaitForWeaponRoulette(bool isFirstBlock)
    {
        if (isFirstBlock)
            Opened.Add("roulette");
        return Task.CompletedTask;
    }

    Task IWeaponLevelKitService.WaitForWeaponRoulette() => Task.CompletedTask;

    /// <summary>
    /// Gives "panel 1" for an unarmed block and "panel 1 armed" for an armed one, with the order
    /// the block has at the time of the call.
    /// </summary>
    void IBlockCustomizationService.OpenCustomizationPanelFor(Block block, bool weaponChosen, bool playAnimation) =>
        Opened.Add($"panel {block.BlockData.orderInTower}{(weaponChosen ? " armed" : "")}");

    void IBoosterService.Add(BoosterType boosterType, BaseBoosterComponent boosterComponent)
    {
    }
}
