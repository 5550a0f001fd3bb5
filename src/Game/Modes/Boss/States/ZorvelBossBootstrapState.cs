using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;

namespace Zorvel.Modes.Boss;

/// <inheritdoc/>
public sealed class ZorvelBossBootstrapState() : ModeBootstrapState<ZorvelBossSetupBossMode>(PanelName.BossGamePanel)
{
    protected override async Task<BaseWindow> OpenOwnPanels() => await GetHidden<ZorvelBossPreLevelPanel>(PanelName.BossPreLevelPanel);
}
