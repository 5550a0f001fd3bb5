using System.Numerics;

namespace Engine;

/// <summary>
/// Reaches to both edges of the window, however wide it is. For veils, curtains and backgrounds whose parent is as wide as the
/// picture; what stands on them keeps its place in the picture.
/// </summary>
public sealed class SpansWindow : FitsWindow
{
    private float _beside;

    protected override void Fit()
    {
        var (rect, more) = ((RectNode)Node, new Vector2(World.Screen.Beside - _beside, 0));
        _beside += more.X;
        rect.OffsetMin -= more;
        rect.OffsetMax += more;
    }
}
