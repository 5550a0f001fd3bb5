using Zorvel.Framework.Panels;

namespace Zorvel.Modes.Boss;

/// <inheritdoc/>
public sealed class ZorvelBossBootstrapState() : ModeBootstrapState<ZorvelBossSetupBossMode>(PanelName.BossGamePanel)
{
    protected override async Task OpenOwnPanels() => Panels.BossPreLevelPanel = await GetHidden<ZorvelBossPreLevelPanel>(PanelName.BossPreLevelPanel);
}
