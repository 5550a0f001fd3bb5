using Zorvel.Services;
using Zorvel.Services.Audio;

namespace Zorvel.Ui.Panels;

/// <summary>The switches for sound and music, in whatever panel they stand.</summary>
public sealed class SoundSettingsGroup : Component
{
    [Inject] private readonly GeneralSettingsService _generalSettingsService = null!;
    [Inject] private readonly IAudioService _audioService = null!;
    [Inject] private readonly ILocalization _localization = null!;

    public required Toggle SoundButton { get; init; }

    public required Toggle MusicButton { get; init; }

    public required Label SoundTitle { get; init; }

    public required Label MusicTitle { get; init; }

    protected override void OnCreate()
    {
        SoundTitle.Text = _localization.Localize(Localization.Settings.SOUND);
        MusicTitle.Text = _localization.Localize(Localization.Settings.MUSIC);
        SoundButton.IsOn = _generalSettingsService.IsSoundOn;
        MusicButton.IsOn = _generalSettingsService.IsMusicOn;
        SoundButton.Changed += SwitchSound;
        MusicButton.Changed += SwitchMusic;
        _generalSettingsService.OnSoundStateChanged += ShowSound;
        _generalSettingsService.OnMusicStateChanged += ShowMusic;
    }

    protected override void OnDestroy()
    {
        _generalSettingsService.OnSoundStateChanged -= ShowSound;
        _generalSettingsService.OnMusicStateChanged -= ShowMusic;
    }

    private void ShowSound(bool isOn) => SoundButton.IsOn = isOn;

    private void ShowMusic(bool isOn) => MusicButton.IsOn = isOn;

    private void SwitchSound(bool isOn)
    {
        _audioService.PlaySound(UISoundType.Tap);
        if (_generalSettingsService.IsSoundOn != isOn)
            _generalSettingsService.IsSoundOn = isOn;
    }

    private void SwitchMusic(bool isOn)
    {
        _audioService.PlaySound(UISoundType.Tap);
        if (_generalSettingsService.IsMusicOn != isOn)
            _generalSettingsService.IsMusicOn = isOn;
    }
}
