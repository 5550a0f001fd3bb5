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

namespace Zorvel.Modes;

/// <summary>Prepares a mode, once for each load of its scene.</summary>
/// <typeparam name="TNext">The state that follows.</typeparam>
public abstract class ModeBootstrapState<TNext>(PanelName gamePanel) : State
{
    [Inject] private readonly Container _container = null!;
    [Inject] private readonly IPanelService _panelService = null!;
    [Inject] private readonly IZorvelRuntimeService _runtimeService = null!;
    [Inject] private readonly BlockCustomizationService _blockCustomizationService = null!;
    [Inject] private readonly ISceneService<ZorvelGameSceneComponentsProvider> _sceneService = null!;

    protected Container Container => _container;

    protected IZorvelRuntimeService RuntimeService => _runtimeService;

    public sealed override async Task Enter()
    {
        await InitializeUI();
        _runtimeService.SortingOrdersObserver = _container.Create<SortingOrdersObserver>();
        await _blockCustomizationService.Warmup();
        _sceneService.GameSceneComponentsProvider.EnableScene();
        StateMachine.EnterState<TNext>();
    }

    /// <returns>The mode's home screen.</returns>
    protected abstract Task<BaseWindow> OpenOwnPanels();

    protected async Task<T> GetHidden<T>(PanelName name) where T : BaseWindow
    {
        var panel = await _panelService.GetPanel<T>(name, _container);
        panel.HideImmediately();
        return panel;
    }

    private async Task InitializeUI()
    {
        _runtimeService.CoinsFlightPanel = await GetHidden<CoinsFlightPanel>(PanelName.CoinsFlightPanel);
        _runtimeService.GamePanel = await GetHidden<ZorvelGamePanel>(gamePanel);
        await GetHidden<GameRewardsPanel>(PanelName.GameRewardsPanel);
        _runtimeService.PreLevelPanel = await OpenOwnPanels();
        _runtimeService.FinalCurtain = await _panelService.GetPanel<FinalCurtainUI>(PanelName.FinalCurtain);
    }
}
