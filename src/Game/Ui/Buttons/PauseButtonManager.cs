using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Services.Audio;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Ui.Buttons;

/// <summary>Pauses the battle, also while the player has turned to another program. Its button is there as long as there is something to pause.</summary>
public sealed class PauseButtonManager() : PausingPanelButton(PanelName.PausePanel), IUpdate
{
    [Inject] private readonly IGameModesService _gameModesService = null!;
    [Inject] private readonly NarrativeTutorialPanelService _narrator = null!;

    /// <summary>Once the attempt is decided, its end is on the way and would cover the panel.</summary>
    protected override bool CanOpen => _gameModesService.IsInGameLoopState();

    public void Update()
    {
        if (CanOpen && !DefaultButton.IsShown)
            DefaultButton.Show();
        else if (!CanOpen && DefaultButton.IsShown)
            DefaultButton.Hide();
        // She has stopped the game herself, and must not be talked over.
        DefaultButton.IsLocked = _narrator.IsSpeaking;
        // He may have left before the battle began, or during a video that has just ended.
        if (World.Screen.HasLostFocus && DefaultButton.Button.IsWithinReach)
            DefaultButton.InvokeClick();
    }
}

public sealed class SettingButtonsManager() : PausingPanelButton(PanelName.SettingsPanel);

/// <summary>Opens a panel and stops the game; the panel lets it run on when it closes.</summary>
public abstract class PausingPanelButton(PanelName panel) : Component
{
    [Inject] private readonly Container _container = null!;
    [Inject] private readonly IPanelService _panelService = null!;
    [Inject] private readonly IAudioService _audioService = null!;

    private Task _opening = Task.CompletedTask;

    public required BaseButton DefaultButton { get; init; }

    protected virtual bool CanOpen => true;

    protected override void OnStart() => DefaultButton.OnClicked += ResolveClick;

    protected override void OnDestroy() => DefaultButton.OnClicked -= ResolveClick;

    private void ResolveClick()
    {
        if (_opening.IsCompleted)
            (_opening = Open()).Forget();
    }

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
