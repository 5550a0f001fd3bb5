using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Services.Audio;

namespace Zorvel.Ui.Settings;

/// <summary>The switches for sound and music, in whatever window they stand.</summary>
public sealed class SoundSettingsGroup : UiComponent
{
    [Inject] private readonly GeneralSettingsService _generalSettingsService = null!;
    [Inject] private readonly IAudioService _audioService = null!;

    public required Button SoundButton { get; init; }

    public required SwitchView SoundSwitch { get; init; }

    public required Button MusicButton { get; init; }

    public required SwitchView MusicSwitch { get; init; }

    protected override void OnStart()
    {
        _generalSettingsService.OnSoundStateChanged += SoundSwitch.Slide;
        _generalSettingsService.OnMusicStateChanged += MusicSwitch.Slide;
        SoundSwitch.Place(_generalSettingsService.IsSoundOn);
        MusicSwitch.Place(_generalSettingsService.IsMusicOn);
        SoundButton.Clicked += SwitchSound;
        MusicButton.Clicked += SwitchMusic;
    }

    protected override void OnDestroy()
    {
        _generalSettingsService.OnSoundStateChanged -= SoundSwitch.Slide;
        _generalSettingsService.OnMusicStateChanged -= MusicSwitch.Slide;
    }

    private void SwitchSound()
    {
        _audioService.PlaySound(UISoundType.Tap);
        _generalSettingsService.IsSoundOn = !_generalSettingsService.IsSoundOn;
    }

    private void SwitchMusic()
    {
        _audioService.PlaySound(UISoundType.Tap);
        _generalSettingsService.IsMusicOn = !_generalSettingsService.IsMusicOn;
    }
}
