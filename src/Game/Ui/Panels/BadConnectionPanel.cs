using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;

namespace Zorvel.Ui.Panels;

/// <summary>Tells that there is no connection, or a bad one. Whoever opens it may take its pause.</summary>
public sealed class BadConnectionPanel : BaseWindow
{
    [Inject] private readonly IPanelService _panelService = null!;

    public required DefaultButton HideButton { get; init; }

    /// <summary>Seen where the player can do without what failed to load.</summary>
    public required DefaultButton BackButton { get; init; }

    /// <summary>Seen without any connection.</summary>
    public List<Node> NoConnectionObjects { get; init; } = [];

    /// <summary>Seen when there is one that does not work.</summary>
    public List<Node> BadConnectionObjects { get; init; } = [];

    public void InitializeAsNoConnection() => ShowForm(isConnected: false);

    public void InitializeAsBadConnection() => ShowForm(isConnected: true);

    /// <summary>The button tries again instead of closing the panel.</summary>
    public void InitializeAsContentLoading(bool isConnected, bool mayGoBack)
    {
        ShowForm(isConnected);
        HideButton.OnClicked -= OnHide;
        BackButton.Node.SetActive(mayGoBack);
    }

    /// <summary>Ends when it is gone.</summary>
    public async Task HidePanel()
    {
        await HideAsync();
        _panelService.DestroyPanel<BadConnectionPanel>();
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        HideButton.OnClicked += OnHide;
    }

    private void OnHide() => HidePanel().Forget();

    private void ShowForm(bool isConnected)
    {
        NoConnectionObjects.ForEach(shown => shown.SetActive(!isConnected));
        BadConnectionObjects.ForEach(shown => shown.SetActive(isConnected));
    }
}
