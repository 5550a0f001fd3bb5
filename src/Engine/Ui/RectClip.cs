namespace Engine;

/// <summary>Hides and makes unreachable what lies outside its rectangle.</summary>
public sealed class RectClip : UiComponent, IClip
{
    public Bounds Area => Rect.WorldBounds;
}
