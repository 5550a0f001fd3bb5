using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Services.Audio;

namespace Zorvel.Ui.Buttons;

/// <summary>Opens a panel and stops the game; the panel lets it run on when it closes.</summary>
public abstract class PausingPanelButton(PanelName panel) : Component
{
    [Inject] private readonly Container _container = null!;
    [Inject] private readonly IPanelService _panelService = null!;
    [Inject] private readonly IAudioService _audioService = null!;

    public required BaseButton DefaultButton { get; init; }

    protected virtual bool CanOpen => true;

    protected override void OnStart() => DefaultButton.OnClicked += ResolveClick;

    protected override void OnDestroy() => DefaultButton.OnClicked -= ResolveClick;

    private void ResolveClick() => Open().Forget();

    private async Task Open()
    {
        if (!CanOpen)
            return;
        _audioService.PlaySound(UISoundType.Tap);
        var window = await _panelService.GetPanel<BaseWindow>(panel, _container);
        window.Show();
        window.GamePause.Take();
    }
}
