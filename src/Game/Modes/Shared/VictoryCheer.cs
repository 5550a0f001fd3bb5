using Zorvel.Framework.Panels;
using Zorvel.Gameplay.Level;
using Zorvel.Ui.Battle;

namespace Zorvel.Modes;

/// <summary>The hero and the screen cheer while the last enemy still falls.</summary>
public sealed class VictoryCheer(Container container, IPanelService panelService, IZorvelRuntimeService runtimeService)
{
    /// <summary>Ends after so many seconds.</summary>
    public async Task Show(float seconds)
    {
        var hero = runtimeService.Level.Player;
        hero.Cheer();
        var banner = await panelService.GetPanel<VictoryPanel>(PanelName.VictoryPanel, container);
        await banner.Cheer(hero.Node, seconds);
    }
}
