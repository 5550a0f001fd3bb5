/*
 * Puts the popup filter on the sounds while the window is open, and lets the player end the
 * attempt through EndAttemptService.
 */
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Services.Audio;

namespace Zorvel.Ui.Settings;

/// <summary>Holds a battle. The player goes on, or gives the attempt up.</summary>
public sealed class PausePanel : BaseWindow
{
    [Inject] private readonly IAudioService _audioService = null!;
    [Inject] private readonly EndAttemptService _endAttemptService = null!;

    public required BaseButton LeaveButton { get; init; }

    public override void Show(Action? callback = null)
    {
        base.Show(callback);
        _audioService.PopupFilterSounds();
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        LeaveButton.OnClicked += Leave;
    }

    protected override void OnHiding()
    {
        base.OnHiding();
        // Taken off here and not in Leave, so that every way of hiding the window that comes
        // through OnHiding restores the sound.
        _audioService.PopupDisableFilter();
    }

    private void Leave()
    {
        Hide();
        _endAttemptService.EndAttempt();
    }
}
