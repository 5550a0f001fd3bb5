using Zorvel.Framework.Network;
using Zorvel.Framework.Panels;

namespace Zorvel.Ui.Panels;

public sealed class ConnectionChecker(IPanelService panelService) : IConnectionChecker
{
    private bool _isOpening;

    public void ShowBadConnection() => Show(static panel => panel.InitializeAsBadConnection()).Forget();

    public void ShowNoConnection() => Show(static panel =>
    {
        panel.InitializeAsNoConnection();
        panel.GamePause.Take();
    }).Forget();

    /// <summary>Quick taps can fail one after the other before the panel has come; one panel tells of all.</summary>
    private async Task Show(Action<BadConnectionPanel> prepare)
    {
        if (_isOpening)
            return;
        _isOpening = true;
        try
        {
            var panel = await panelService.GetPanel<BadConnectionPanel>(PanelName.BadConnectionPanel);
            panel.HideImmediately();
            panel.Show();
            prepare(panel);
        }
        finally
        {
            _isOpening = false;
        }
    }
}
