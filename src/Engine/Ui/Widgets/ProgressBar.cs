namespace Engine;

/// <summary>Makes a child as wide as a value from 0 to 1.</summary>
public sealed class ProgressBar(RectNode fill) : UiComponent
{
    private float _value = 1;

    public float Value
    {
        get => _value;
        set
        {
            _value = Math.Clamp(value, 0, 1);
            fill.AnchorMax = fill.AnchorMax with { X = _value };
            fill.SetActive(_value > 0);
        }
    }

    public Tween TweenTo(float value, float seconds) =>
        World.Tweens.To(this, static b => b.Value, static (b, v) => b.Value = v, value, seconds);
}
