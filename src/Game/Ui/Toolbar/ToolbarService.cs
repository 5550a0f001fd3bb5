using Zorvel.Framework.Panels;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Ui.Toolbar;

/// <inheritdoc/>
public sealed class ToolbarService(IPanelService panelService) : IToolbarService
{
    public async Task GoPage(PageId id) =>
        (await panelService.GetPanel<ZorvelPreLevelPanel>(PanelName.Toolbar)).GoPage(id, isForceShowed: false);
}
