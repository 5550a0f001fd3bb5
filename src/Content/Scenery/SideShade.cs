using System.Numerics;

namespace Zorvel.Content.Scenery;

/// <summary>Keeps the eye on the fight: beside the picture the world grows darker, softly at first. The interface stays bright.</summary>
public sealed class SideShade : Component, IDrawable, ISortingGroup
{
    private const int Steps = 12;
    private const float Way = 10;
    private const float Deepest = 0.36f;
    private const float BeyondAnyWindow = 100;

    internal static readonly Color Dark = Color.Hex("#120C2A");

    /// <summary>Before all that lives in the world and behind the interface.</summary>
    public int Order => 4000;

    public bool StandsAlone => true;

    public void Draw(DrawList list)
    {
        if (World.Cameras.Main is not { } camera || World.Screen.Beside == 0)
            return;
        var (view, way) = (camera.View, Way * camera.Node.WorldScale.X);
        Draw(list, view, view.Right, way);
        Draw(list, view, view.Left, -way);
    }

    private static void Draw(DrawList list, Bounds view, float start, float way)
    {
        var last = Edge(0, 0);
        for (var step = 1; step <= Steps; step++)
        {
            var part = (float)step / Steps;
            var next = Edge(part, part * part * (3 - 2 * part));
            list.AddStrip(last, next);
            last = next;
        }
        list.AddStrip(last, Edge(BeyondAnyWindow, 1));

        StripEdge Edge(float part, float depth)
        {
            var x = start + way * part;
            return new StripEdge(new Vector2(x, view.Top), new Vector2(x, view.Bottom), 0, Dark.WithAlpha(Deepest * depth));
        }
    }
}
