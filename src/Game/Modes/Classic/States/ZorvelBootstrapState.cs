using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Abilities.Bubbles;
using Zorvel.Meta.Checkpoint;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Rewards;

namespace Zorvel.Modes.Classic;

/// <inheritdoc/>
public sealed class ZorvelBootstrapState(IBubbleBoosterService bubbleBoosterService, ICheckpointService checkpointService)
    : ModeBootstrapState<ZorvelChooseGameModeState>(PanelName.ZorvelGamePanel)
{
    protected override async Task<BaseWindow> OpenOwnPanels()
    {
        var home = await GetHidden<ZorvelPreLevelPanel>(PanelName.Toolbar);
        home.Initialize();
        await GetHidden<ConversionPanel>(PanelName.ConversionPanel);
        await checkpointService.Initialize();
        bubbleBoosterService.Initialize();
        return home;
    }
}
