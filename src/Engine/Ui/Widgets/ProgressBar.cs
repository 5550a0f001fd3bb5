namespace Engine;

/// <summary>Makes a child as wide as a value from 0 to 1.</summary>
public sealed class ProgressBar(RectNode fill) : UiComponent
{
    private float _value = 1;

    /// <summary>How wide the child is at the smallest value, so that its ends stay round.</summary>
    public float LeastWidth { get; init; }

    public float Value
    {
        get => _value;
        set
        {
            _value = Math.Clamp(value, 0, 1);
            fill.AnchorMax = fill.AnchorMax with { X = _value };
            fill.ExtraSize = fill.ExtraSize with { X = LeastWidth * (1 - _value) };
            fill.AnchoredPosition = fill.AnchoredPosition with { X = fill.ExtraSize.X * fill.Pivot.X };
            fill.SetActive(_value > 0);
        }
    }

    public Tween TweenTo(float value, float seconds) =>
        World.Tweens.To(this, static b => b.Value, static (b, v) => b.Value = v, value, seconds);
}
