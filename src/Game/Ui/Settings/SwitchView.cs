using System.Numerics;

namespace Zorvel.Ui.Settings;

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
