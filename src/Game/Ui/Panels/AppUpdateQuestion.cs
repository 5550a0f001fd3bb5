/*
 * Opens the update panel over the loading screen and waits until the player's choice arrives
 * through one of its events.
 */
using Zorvel.Framework.Panels;
using Zorvel.Framework.Startup;
using Zorvel.Services.App;

namespace Zorvel.Ui.Panels;

/// <summary>Puts the question into a window on the loading screen.</summary>
public sealed class AppUpdateQuestion(IPanelService panelService) : IAppUpdateQuestion
{
    public bool CanAsk => LoadingScreenComponent.Instance != null;

    public async Task<bool> Ask(bool isForced)
    {
        var panel = await panelService.GetPanel<AppUpdatePanel>(PanelName.AppUpdatePanel, parent: LoadingScreenComponent.Instance!.Node);
        panel.Init(isForced);
        // Made anew for each question; when forced, the close button is hidden, leaving the update
        // button to complete it.
        var answer = new TaskCompletionSource<bool>();
        panel.OnAppUpdate += () => answer.TrySetResult(true);
        panel.OnClose += () => answer.TrySetResult(false);
        await panel.ShowAsync();
        return await answer.Task;
    }
}
