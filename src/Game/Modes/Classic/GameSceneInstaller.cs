using Zorvel.Data;
using Zorvel.Framework.Scenes;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Meta;
using Zorvel.Meta.Checkpoint;
using Zorvel.Meta.Events;
using Zorvel.Meta.Fuel;
using Zorvel.Meta.Migration;
using Zorvel.Meta.Quests;
using Zorvel.Meta.Workshop;
using Zorvel.Offers;
using Zorvel.Offers.Boost;
using Zorvel.Offers.Bubbles;
using Zorvel.Offers.Daily;
using Zorvel.Offers.EvolutionPack;
using Zorvel.Offers.Fuel;
using Zorvel.Services;
using Zorvel.Shop.Inventory;
using Zorvel.Ui.Battle;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Modes.Classic;

/// <summary>Binds the services of the classic mode.</summary>
public sealed class GameSceneInstaller() : ModeInstaller(GameMode.Classic, SceneNames.GameScene)
{
    [Inject] private readonly IGameModesService _gameModesService = null!;

    protected override void BindMode(Container container)
    {
        container.Bind<ZorvelTotalWinService>();
        container.Bind<AdaptiveBalanceScoreHandler>();
        container.Bind<RateUsService>();
        container.Install<PreLevelPopupsInstaller>();
        container.Install<DailyOfferInstaller>();
        container.Bind<NextLevel>();
        container.Bind<EnemiesController>();
        container.Bind<BackpackTutorial>();
        container.Bind<PreLevelTutorialHandler>();
        container.Bind<ToolbarTutorials>();
        container.Bind<WeaponLevelingTutorial>();
        container.Bind<NarrativeTutorialObserver>();
        container.Bind<NarrativeTutorialEnemyTowerFlow>();
        container.Bind<BubbleBoosterService>();
        container.Install<DailyQuestsInstallers>();
        container.Install<GameBoostInstaller>();
        container.Bind<FuelService>();
        container.Bind<FuelOfferService>();
        container.Install<CheckpointInstaller>();
        container.Bind<BossInLevelController>();
        container.Bind<BossComingPanelController>();
        container.Bind<BossInLevelBehaviour>();
        container.Bind<BossModeService>();
        container.Bind<BossModeKeysRule>();
        container.Bind<ReturnFromBossMode>();
        container.Bind<WorkshopService>();
        container.Install<EvoPackInstaller>();
        container.Bind<WeaponMigrationRule>();
        container.Bind<ExpMigrationRule>();
        container.Bind<MigrationLetters>();
        container.BindSelf<ZorvelStateMachine>();
        _gameModesService.ZorvelStateMachine = container.Resolve<ZorvelStateMachine>();
        container.Bind<ZorvelStateMachineInitializedConfirmation>();
    }
}
