using Zorvel.Framework.Panels;
using Zorvel.Framework.Scenes;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Level;
using Zorvel.Ui.Battle;
using Zorvel.Ui.Flights;
using Zorvel.Ui.Panels;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Rewards;

namespace Zorvel.Modes;

/// <summary>Prepares a mode, once for each load of its scene.</summary>
public sealed class ModeOpening(
    Container container, IPanelService panelService, ModePanels panels, BlockCustomizationService blockCustomizationService,
    ISceneService<ZorvelGameSceneComponentsProvider> sceneService)
{
    /// <param name="gamePanel">The panel of the mode's battle.</param>
    /// <param name="openOwnPanels">Opens the home screen, and what else no other mode has.</param>
    public async Task Open(PanelName gamePanel, Func<Task> openOwnPanels)
    {
        panels.CoinsFlightPanel = await GetHidden<CoinsFlightPanel>(PanelName.CoinsFlightPanel);
        panels.GamePanel = await GetHidden<ZorvelGamePanel>(gamePanel);
        await GetHidden<GameRewardsPanel>(PanelName.GameRewardsPanel);
        await openOwnPanels();
        panels.FinalCurtain = await panelService.GetPanel<FinalCurtainUI>(PanelName.FinalCurtain);
        await blockCustomizationService.Warmup();
        sceneService.GameSceneComponentsProvider.EnableScene();
    }

    public async Task<T> GetHidden<T>(PanelName name) where T : BaseWindow
    {
        var panel = await panelService.GetPanel<T>(name, container);
        panel.HideImmediately();
        return panel;
    }
}
