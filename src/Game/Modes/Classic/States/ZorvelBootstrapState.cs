using Zorvel.Framework.Panels;
using Zorvel.Framework.Scenes;
using Zorvel.Framework.States;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;
using Zorvel.Ui.Battle;
using Zorvel.Ui.Flights;
using Zorvel.Ui.Panels;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Rewards;

namespace Zorvel.Modes.Classic;

/// <summary>Prepares the classic mode, once for each load of its scene.</summary>
public sealed class ZorvelBootstrapState(
    Container container, IPanelService panelService, IZorvelRuntimeService runtimeService,
    BlockCustomizationService blockCustomizationService, ISceneService<ZorvelGameSceneComponentsProvider> sceneService) : State
{
    public override async Task Enter()
    {
        await InitializeUI();
        await blockCustomizationService.Warmup();
        sceneService.GameSceneComponentsProvider.EnableScene();
        StateMachine.EnterState<ZorvelChooseGameModeState>();
    }

    private async Task InitializeUI()
    {
        runtimeService.CoinsFlightPanel = await GetHidden<CoinsFlightPanel>(PanelName.CoinsFlightPanel);
        var preLevelPanel = await GetHidden<ZorvelPreLevelPanel>(PanelName.Toolbar);
        preLevelPanel.Initialize();
        runtimeService.PreLevelPanel = preLevelPanel;
        runtimeService.GamePanel = await GetHidden<ZorvelGamePanel>(PanelName.ZorvelGamePanel);
        await GetHidden<GameRewardsPanel>(PanelName.GameRewardsPanel);
        await GetHidden<ConversionPanel>(PanelName.ConversionPanel);
        runtimeService.FinalCurtain = await panelService.GetPanel<FinalCurtainUI>(PanelName.FinalCurtain);
        runtimeService.SortingOrdersObserver = container.Create<SortingOrdersObserver>();
    }

    private async Task<T> GetHidden<T>(PanelName name) where T : BaseWindow
    {
        var panel = await panelService.GetPanel<T>(name, container);
        panel.HideImmediately();
        return panel;
    }
}
