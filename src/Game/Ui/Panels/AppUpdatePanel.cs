/*
 * Offers an update with its gem reward and turns the player's choice into one of two events.
 * Closing hides and destroys the panel before OnClose; updating opens the store page, raises
 * OnAppUpdate and then asks the program to quit. AppUpdateQuestion wraps both events into a single
 * awaited answer, true for update and false for close.
 */
using Zorvel.Config;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Startup;
using Zorvel.Framework.Ui;
using Zorvel.Framework.Vexo;
using Zorvel.Services;

namespace Zorvel.Ui.Panels;

/// <summary>Asks the player to fetch a newer version of the game.</summary>
public sealed class AppUpdatePanel : BaseWindow
{
    [Inject] private readonly IPanelService _panelService = null!;
    [Inject] private readonly IConfigService _configService = null!;

    public event Action? OnAppUpdate;
    public event Action? OnClose;

    public required DefaultButton CloseButton { get; init; }
    public required DefaultButton UpdateButton { get; init; }
    public required Label AmountText { get; init; }

    /// <param name="isForceUpdate">The window cannot be closed.</param>
    public void Init(bool isForceUpdate) => CloseButton.Node.SetActive(!isForceUpdate);

    protected override void OnAwake()
    {
        base.OnAwake();
        CloseButton.OnClicked += OnCloseEvent;
        UpdateButton.OnClicked += OnAppUpdateEvent;
    }

    /// <summary>
    /// Read on each enabling, so the label follows the config as it is then.
    /// </summary>
    protected override void OnEnable() => AmountText.Text = $"{_configService.AppConfig.AppUpdateGemsReward}";

    /// <summary>
    /// The panel is destroyed in the callback of Hide, not beside it, so that it is still there
    /// while it hides.
    /// </summary>
    private void OnCloseEvent() => Hide(() =>
    {
        _panelService.DestroyPanel<AppUpdatePanel>();
        OnClose?.Invoke();
    });

    private void OnAppUpdateEvent() => Quit().Forget();

    /// <summary>The page first, since the program may have to show it itself.</summary>
    private async Task Quit()
    {
        // If opening the page throws, neither the event nor the quit follows.
        await World.Device.Open(VexoKitApp.Instance.StorePage);
        OnAppUpdate?.Invoke();
        World.AskToQuit();
    }
}

/// <summary>Puts the question into a window on the loading screen.</summary>
public sealed class AppUpdateQuestion(IPanelService panelService) : IAppUpdateQuestion
{
    /// <summary>
    /// To be checked before Ask, which uses the loading screen's instance as the panel's parent
    /// without a null check.
    /// </summary>
    public bool CanAsk => LoadingScreenComponent.Instance != null;

    public async Task<bool> Ask(bool isForced)
    {
        var panel = await panelService.GetPanel<AppUpdatePanel>(PanelName.AppUpdatePanel, parent: LoadingScreenComponent.Instance!.Node);
        panel.Init(isForced);
        var answer = new TaskCompletionSource<bool>();
        // Both handlers are attached before the panel is shown, so no tap is missed. TrySetResult
        // keeps the first answer and ignores later ones.
        panel.OnAppUpdate += () => answer.TrySetResult(true);
        panel.OnClose += () => answer.TrySetResult(false);
        await panel.ShowAsync();
        return await answer.Task;
    }
}
