using Zorvel.Framework.Panels;
using Zorvel.Framework.Pauses;
using Zorvel.Framework.Ui;
using Zorvel.Services.Audio;

namespace Zorvel.Ui.Buttons;

/// <summary>Opens a panel and stops the game; the panel lets it run on when it closes.</summary>
public abstract class PausingPanelButton(PanelName panel) : Component
{
    [Inject] private readonly Container _container = null!;
    [Inject] private readonly IPanelService _panelService = null!;
    [Inject] private readonly IAudioService _audioService = null!;

    private bool _isOpening;

    public required BaseButton DefaultButton { get; init; }

    protected override void OnStart() => DefaultButton.OnClicked += ResolveClick;

    protected override void OnDestroy() => DefaultButton.OnClicked -= ResolveClick;

    /// <summary>A second click before the panel is there would hold the game twice, and nobody would let go of the second hold.</summary>
    private void ResolveClick()
    {
        if (!_isOpening)
            Open().Forget();
    }

    private async Task Open()
    {
        _isOpening = true;
        try
        {
            _audioService.PlaySound(UISoundType.Tap);
            var window = await _panelService.GetPanel<BaseWindow>(panel, _container);
            window.Show();
            TimeScaleService.PauseGame();
        }
        finally
        {
            _isOpening = false;
        }
    }
}
