using Zorvel.Framework.Network;
using Zorvel.Framework.Panels;

namespace Zorvel.Ui.Panels;

public sealed class ConnectionChecker(IPanelService panelService) : IConnectionChecker
{
    public void ShowBadConnection() => Show(static panel => panel.InitializeAsBadConnection()).Forget();

    public void ShowNoConnection() => Show(static panel =>
    {
        panel.InitializeAsNoConnection();
        panel.GamePause.Take();
    }).Forget();

    private async Task Show(Action<BadConnectionPanel> prepare)
    {
        var panel = await panelService.GetPanel<BadConnectionPanel>(PanelName.BadConnectionPanel);
        panel.HideImmediately();
        panel.Show();
        prepare(panel);
    }
}
