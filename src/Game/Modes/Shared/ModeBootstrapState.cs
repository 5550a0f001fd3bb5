using Zorvel.Framework.Panels;
using Zorvel.Framework.Scenes;
using Zorvel.Framework.States;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Weapons;
using Zorvel.Ui.Battle;
using Zorvel.Ui.Flights;
using Zorvel.Ui.Panels;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Rewards;

namespace Zorvel.Modes;

/// <summary>Prepares a mode, once for each load of its scene.</summary>
/// <typeparam name="TNext">The state that follows.</typeparam>
public abstract class ModeBootstrapState<TNext>(PanelName gamePanel) : State
{
    [Inject] private readonly Container _container = null!;
    [Inject] private readonly IPanelService _panelService = null!;
    [Inject] private readonly ModePanels _panels = null!;
    [Inject] private readonly BlockCustomizationService _blockCustomizationService = null!;
    [Inject] private readonly ISceneService<ZorvelGameSceneComponentsProvider> _sceneService = null!;

    protected Container Container => _container;

    protected ModePanels Panels => _panels;

    public sealed override async Task Enter()
    {
        await InitializeUI();
        await _blockCustomizationService.Warmup();
        _sceneService.GameSceneComponentsProvider.EnableScene();
        StateMachine.EnterState<TNext>();
    }

    /// <summary>The home screen, and what else no other mode has.</summary>
    protected abstract Task OpenOwnPanels();

    protected async Task<T> GetHidden<T>(PanelName name) where T : BaseWindow
    {
        var panel = await _panelService.GetPanel<T>(name, _container);
        panel.HideImmediately();
        return panel;
    }

    private async Task InitializeUI()
    {
        _panels.CoinsFlightPanel = await GetHidden<CoinsFlightPanel>(PanelName.CoinsFlightPanel);
        _panels.GamePanel = await GetHidden<ZorvelGamePanel>(gamePanel);
        await GetHidden<GameRewardsPanel>(PanelName.GameRewardsPanel);
        await OpenOwnPanels();
        _panels.FinalCurtain = await _panelService.GetPanel<FinalCurtainUI>(PanelName.FinalCurtain);
    }
}
