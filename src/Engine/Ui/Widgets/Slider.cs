namespace Engine;

/// <summary>A value that the player sets by dragging along its rectangle, from left to right.</summary>
public sealed class Slider : UiComponent, IPointerDown, IPointerDrag
{
    private float _min;
    private float _max = 1;
    private float _value;
    private RectNode? _fill;
    private RectNode? _handle;

    /// <summary>Raised when the value becomes another one, by the player or by code.</summary>
    public event Action<float>? Changed;

    public float Min
    {
        get => _min;
        set
        {
            _min = value;
            Value = _value;
            Show();
        }
    }

    public float Max
    {
        get => _max;
        set
        {
            _max = value;
            Value = _value;
            Show();
        }
    }

    public float Value
    {
        get => _value;
        set
        {
            value = Math.Max(_min, Math.Min(_max, value));
            if (_value == value)
                return;
            _value = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    /// <summary>A child that reaches from the left to the value.</summary>
    public RectNode? Fill
    {
        get => _fill;
        set
        {
            _fill = value;
            Show();
        }
    }

    /// <summary>A child that stands at the value.</summary>
    public RectNode? Handle
    {
        get => _handle;
        set
        {
            _handle = value;
            Show();
        }
    }

    private float Part => _max > _min ? (_value - _min) / (_max - _min) : 0;

    public void OnPointerDown(PointerEvent pointer) => Follow(pointer);

    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    private void Follow(PointerEvent pointer)
    {
        if (!CanvasGroup.LetsReact(Node))
            return;
        var area = Rect.LocalBounds;
        var part = (Node.FromWorld(pointer.Position).X - area.Left) / area.Width;
        Value = _min + (_max - _min) * Math.Clamp(part, 0, 1);
    }

    private void Show()
    {
        if (_fill != null)
            _fill.AnchorMax = _fill.AnchorMax with { X = Part };
        if (_handle == null)
            return;
        _handle.AnchorMin = _handle.AnchorMin with { X = Part };
        _handle.AnchorMax = _handle.AnchorMax with { X = Part };
    }
}
