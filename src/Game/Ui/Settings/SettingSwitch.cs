using System.Numerics;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Services.Audio;

namespace Zorvel.Ui.Settings;

/// <summary>A switch for one setting, in whatever window it stands. Its knob slides from one end to the other, also while the game is paused.</summary>
/// <param name="choose">The setting.</param>
public sealed class SettingSwitch(Func<GeneralSettingsService, Setting> choose) : UiComponent
{
    private const float SlideSeconds = 0.25f;

    [Inject] private readonly GeneralSettingsService _generalSettingsService = null!;
    [Inject] private readonly IAudioService _audioService = null!;

    public required RectNode Knob { get; init; }

    /// <summary>Covers the switch while it is on.</summary>
    public required Graphic OnLook { get; init; }

    /// <summary>How far the knob lies from the middle.</summary>
    public required float Way { get; init; }

    /// <summary>Crosses the switch's picture out.</summary>
    public required Node OffMark { get; init; }

    private Setting Setting => choose(_generalSettingsService);

    protected override void OnStart()
    {
        Setting.Changed += Slide;
        Node.Need<Button>().Clicked += Switch;
        Knob.AnchoredPosition = PlaceOf(Setting.IsOn);
        OnLook.Alpha = Setting.IsOn ? 1 : 0;
        OffMark.SetActive(!Setting.IsOn);
    }

    protected override void OnDestroy() => Setting.Changed -= Slide;

    private void Switch()
    {
        _audioService.PlaySound(UISoundType.Tap);
        Setting.IsOn = !Setting.IsOn;
    }

    private void Slide(bool isOn)
    {
        Knob.KillTweens();
        Knob.TweenAnchoredPosition(PlaceOf(isOn), SlideSeconds).Ease(Ease.Linear).InRealTime();
        OnLook.TweenAlpha(isOn ? 1 : 0, SlideSeconds).InRealTime();
        OffMark.SetActive(!isOn);
    }

    private Vector2 PlaceOf(bool isOn) => new(isOn ? Way : -Way, 0);
}
