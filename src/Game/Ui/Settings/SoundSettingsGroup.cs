using System.Numerics;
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

/// <summary>A switch with a knob that slides from one end to the other, also while the game is paused.</summary>
public sealed class SwitchView : UiComponent
{
    private const float SlideSeconds = 0.25f;

    public required RectNode Knob { get; init; }

    /// <summary>Covers the switch while it is on.</summary>
    public required Graphic OnLook { get; init; }

    /// <summary>How far the knob lies from the middle.</summary>
    public required float Way { get; init; }

    /// <summary>Crosses the switch's picture out.</summary>
    public Node? OffMark { get; init; }

    public void Place(bool isOn)
    {
        Knob.KillTweens();
        Knob.AnchoredPosition = PlaceOf(isOn);
        OnLook.Alpha = isOn ? 1 : 0;
        OffMark?.SetActive(!isOn);
    }

    public void Slide(bool isOn)
    {
        Knob.KillTweens();
        Knob.TweenAnchoredPosition(PlaceOf(isOn), SlideSeconds).Ease(Ease.Linear).InRealTime();
        OnLook.TweenAlpha(isOn ? 1 : 0, SlideSeconds).InRealTime();
        OffMark?.SetActive(!isOn);
    }

    private Vector2 PlaceOf(bool isOn) => new(isOn ? Way : -Way, 0);
}
