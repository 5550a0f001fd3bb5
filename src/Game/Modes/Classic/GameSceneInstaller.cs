using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Scenes;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Meta.Backpack;
using Zorvel.Services;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Rewards;
using Zorvel.Ui.Roulette;
using Zorvel.Ui.Toolbar;

namespace Zorvel.Modes.Classic;

/// <summary>Binds the services of the classic mode, which live as long as its scene.</summary>
public sealed class GameSceneInstaller : SceneInstaller
{
    [Inject] private readonly IGameModesService _gameModesService = null!;
    [Inject] private readonly ConfigAssets _config = null!;

    public required UIHolder UIHolder { get; init; }

    public required TowerTemplates TowerTemplates { get; init; }

    public required WeaponTemplates WeaponTemplates { get; init; }


    public override void InstallBindings(Container container)
    {
        BindConfigurations(container);
        BindScene(container);
        BindLevel(container);
        BindTower(container);
        BindEnemies(container);
        container.Bind<WeaponConfigService>();
        container.Install<ModeWeaponsInstaller>(GameMode.Classic);
        container.Install<BuffsInstaller>(GameMode.Classic);
        container.Install<ModeServicesInstaller>(GameMode.Classic);
        container.Install<ModeBoostersInstaller>();
        container.Bind<BackpackService>();
        container.Bind<RewardsScreen>();
        container.Bind<ConversionScreen>();
        container.Bind<CoinsX2Screen>();
        container.Bind<WeaponRoulette>();
        StartGame(container);
    }

    private void BindConfigurations(Container container)
    {
        container.BindInstance(UIHolder);
        container.BindInstance(TowerTemplates);
        container.BindInstance(WeaponTemplates);
        container.BindInstance(_config.Hero);
        container.BindInstance(_config.Weapons);
    }

    private static void BindScene(Container container)
    {
        container.Bind<ISceneService<ZorvelGameSceneComponentsProvider>, SceneService<ZorvelGameSceneComponentsProvider>>()
            .With(SceneNames.GameScene);
        container.Bind<ZorvelRuntimeService>();
        container.Bind<UpdatableGameplayService>();
        container.Bind<ClassicLevelCleaner>();
        container.Bind<ZorvelTotalWinService>();
        container.Bind<CameraFollowService>();
        container.Bind<HomeCamera>();
        container.Bind<ToolbarService>();
    }

    private static void BindLevel(Container container)
    {
        container.Bind<LevelFactory>();
        container.Bind<LevelProgressService>();
    }

    private static void BindTower(Container container)
    {
        container.Bind<TowerFactory>();
        container.Bind<BlocksFactory>();
        container.Bind<TowerBlocksService>();
        container.BindInterfaces<TowerSystemInteractionsService>().With(GameMode.Classic);
        container.Bind<CoinPurchases>();
        container.Bind<PriceBlocksService>();
        container.Bind<UpgradeBlocksService>();
        container.Bind<PlayerOnTowerService>();
        container.Bind<PlayerOnTowerFactory>();
        container.Bind<HeroStats>();
    }

    private static void BindEnemies(Container container)
    {
        container.Bind<EnemiesController>();
        container.Bind<EnemiesConfigService>();
        container.Bind<EnemyFactory>();
        container.Bind<BulletsPoolService>();
        container.Bind<EnemyStats>();
        container.Bind<EnemyTowerFactory>();
        container.Bind<EnemiesDamageNumbersService>();
        container.Bind<StageTower>();
    }

    private void StartGame(Container container)
    {
        container.BindSelf<ZorvelStateMachine>();
        _gameModesService.ZorvelStateMachine = container.Resolve<ZorvelStateMachine>();
        container.Bind<ZorvelStateMachineInitializedConfirmation>();
    }
}
