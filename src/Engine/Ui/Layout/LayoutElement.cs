namespace Engine;

/// <summary>What a member of a layout group asks for, whatever it shows.</summary>
public sealed class LayoutElement : UiComponent
{
    private float? _width;
    private float? _height;
    private float _grow;
    private bool _keepsPlace;

    public float? Width
    {
        get => _width;
        set => Change(ref _width, value);
    }

    public float? Height
    {
        get => _height;
        set => Change(ref _height, value);
    }

    /// <summary>Its share of the room that is left in a row or column.</summary>
    public float Grow
    {
        get => _grow;
        set => Change(ref _grow, value);
    }

    /// <summary>Its place stays empty while its node sleeps.</summary>
    public bool KeepsPlace
    {
        get => _keepsPlace;
        set => Change(ref _keepsPlace, value);
    }

    internal float? Length(int axis) => axis == 0 ? _width : _height;
}
