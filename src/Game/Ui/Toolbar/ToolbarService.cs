using Zorvel.Framework.Panels;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Ui.Toolbar;

/// <summary>Switches the page of the home screen.</summary>
public sealed class ToolbarService(IPanelService panelService)
{
    public async Task GoPage(PageId id) =>
        (await panelService.GetPanel<ZorvelPreLevelPanel>(PanelName.Toolbar)).GoPage(id, isForceShowed: false);
}
