using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Scenes;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Equipment;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Rewards;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Meta.Backpack;
using Zorvel.Meta.Profile;
using Zorvel.Offers;
using Zorvel.Services;
using Zorvel.Services.Balance;
using Zorvel.Shop;
using Zorvel.Ui.Buffs;
using Zorvel.Ui.Panels;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Rewards;
using Zorvel.Ui.Roulette;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Modes;

/// <summary>Binds what each mode with battles has for itself; it lives as long as the mode's scene.</summary>
public abstract class ModeInstaller(GameMode gameMode, string sceneName) : SceneInstaller
{
    [Inject] private readonly ConfigAssets _config = null!;

    public required UIHolder UIHolder { get; init; }

    public required TowerTemplates TowerTemplates { get; init; }

    public required WeaponTemplates WeaponTemplates { get; init; }

    public required Template ExpRewardElement { get; init; }

    public sealed override void InstallBindings(Container container)
    {
        container.Install<ClassicSummaryInstaller>();
        BindConfigurations(container);
        BindFlow(container);
        BindTower(container);
        BindEnemies(container);
        container.Bind<WeaponConfigService>();
        container.Install<ModeWeaponsInstaller>(gameMode);
        container.Install<ModeServicesInstaller>(gameMode);
        container.Install<RewardsInstaller>(gameMode);
        container.Install<ModeBoostersInstaller>();
        container.Install<BuffsInstaller>(gameMode);
        container.Install<ProfileInstaller>(ExpRewardElement);
        container.Install<EquipmentInstaller>();
        container.Install<ShopInstaller>();
        container.Install<OffersInstaller>();
        container.Bind<BackpackService>();
        container.Bind<RewardsScreen>();
        container.Bind<ConversionScreen>();
        container.Bind<CoinsX2Screen>();
        container.Bind<WeaponRoulette>();
        container.Bind<BuffChoice>();
        container.Bind<NarrativeTutorialPanelService>();
        BindMode(container);
    }

    /// <summary>What no other mode has, and last its state machine.</summary>
    protected abstract void BindMode(Container container);

    private void BindConfigurations(Container container)
    {
        container.BindInstance(UIHolder);
        container.BindInstance(TowerTemplates);
        container.BindInstance(WeaponTemplates);
        container.BindInstance(_config.Hero);
        container.BindInstance(_config.Weapons);
    }

    private void BindFlow(Container container)
    {
        container.Bind<ISceneService<ZorvelGameSceneComponentsProvider>, SceneService<ZorvelGameSceneComponentsProvider>>().With(sceneName);
        container.Bind<ZorvelRuntimeService>();
        container.Bind<ModePanels>();
        container.Bind<ModeOpening>();
        container.Bind<AdAfterAttempt>();
        container.Bind<LevelLoader>();
        container.Bind<LevelFactory>();
        container.Bind<LevelBuilder>();
        container.Bind<HomeScene>();
        container.Bind<RunningBattle>();
        container.Bind<BattleBoosters>();
        container.Bind<UpdatableGameplayService>().With(gameMode);
        container.Bind<SortingOrdersObserver>();
        container.Bind<VictoryCheer>();
        container.Bind<LevelWonService>();
        container.Bind<DefeatScene>();
        container.Bind<LostAttempt>();
        container.Bind<TowerReset>();
        container.Bind<LevelCleaner>();
        container.Bind<RestartService>();
        container.Bind<LevelProgressService>();
        container.Bind<CameraFollowService>();
        container.Bind<HomeCamera>();
    }

    private void BindTower(Container container)
    {
        container.Bind<TowerFactory>();
        container.Bind<BlocksFactory>();
        container.Bind<TowerBlocksService>();
        container.BindInterfaces<TowerSystemInteractionsService>();
        container.Bind<BlocksProgressHandler>().With(gameMode);
        container.Bind<CoinPurchases>();
        container.Bind<BlockCustomizationService>();
        container.Bind<ButtonStepTutorials>().Eager();
        container.Bind<UpgradeBlocksService>();
        container.Bind<PlayerOnTowerService>();
        container.Bind<PlayerOnTowerFactory>();
        container.Bind<HeroStats>();
        container.Bind<PlayerStuffHandler>();
    }

    private static void BindEnemies(Container container)
    {
        container.Bind<EnemiesConfigService>();
        container.Bind<AdaptiveBalanceService>();
        container.Bind<EnemyFactory>();
        container.Bind<BulletsPoolService>();
        container.Bind<EnemyStats>();
        container.Bind<EnemyTowerFactory>();
        container.Bind<EnemiesDamageNumbersService>();
        container.Bind<BossConfigService>();
        container.Bind<BossStats>();
        container.Bind<BossFactory>();
        container.Bind<NextBoss>();
    }
}
