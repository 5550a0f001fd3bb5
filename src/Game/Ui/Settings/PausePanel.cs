using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Services.Audio;

namespace Zorvel.Ui.Settings;

/// <summary>Holds a battle. The player goes on, or gives the attempt up.</summary>
public sealed class PausePanel : BaseWindow
{
    [Inject] private readonly IAudioService _audioService = null!;
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly IEndAttemptService _endAttemptService = null!;

    public required BaseButton LeaveButton { get; init; }

    public required Label PauseTitle { get; init; }

    public required Label SoundTitle { get; init; }

    public required Label MusicTitle { get; init; }

    public required Label ContinueTitle { get; init; }

    public required Label LeaveTitle { get; init; }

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

    protected override void OnStart()
    {
        PauseTitle.Text = _localization.Localize(Localization.Settings.PAUSE);
        SoundTitle.Text = _localization.Localize(Localization.Settings.SOUND);
        MusicTitle.Text = _localization.Localize(Localization.Settings.MUSIC);
        ContinueTitle.Text = _localization.Localize(Localization.Settings.CONTINUE);
        LeaveTitle.Text = _localization.Localize(Localization.Settings.LEAVE);
    }

    protected override void OnHiding()
    {
        base.OnHiding();
        _audioService.PopupDisableFilter();
    }

    private void Leave()
    {
        Hide();
        _endAttemptService.EndAttempt();
    }
}
