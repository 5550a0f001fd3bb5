using System.Numerics;

namespace Engine;

/// <summary>Draws a ribbon where its node went in the last moments. The sprite's right end lies at the node.</summary>
public sealed class TrailView : Component, IDrawable, ILateUpdate
{
    private readonly List<Point> _points = [];

    public Sprite? Sprite { get; set; }

    public int Order { get; set; }

    public Material? Material { get; set; }

    /// <summary>How long a piece stays, in seconds of game time.</summary>
    public float Life { get; set; } = 0.3f;

    /// <summary>In world units.</summary>
    public float Width { get; set; } = 0.2f;

    /// <summary>The part of the width from the node, 0, to the end, 1.</summary>
    public Curve WidthAlong { get; set; } = new() { { 0, 1 }, { 1, 0 } };

    public Color Color { get; set; } = Color.White;

    public Gradient? ColorAlong { get; set; }

    /// <summary>Forgets the way so far, for a node that was set somewhere else.</summary>
    public void Clear() => _points.Clear();

    public void LateUpdate()
    {
        var now = World.Clock.Time;
        while (_points.Count > 0 && now - _points[0].Time > Life)
            _points.RemoveAt(0);
        if (_points.Count == 0 || _points[^1].Place != Node.Position)
            _points.Add(new Point(Node.Position, now));
    }

    public void Draw(DrawList list)
    {
        if (Sprite == null || _points.Count == 0)
            return;
        var head = new Point(Node.Position, World.Clock.Time);
        var before = Edge(head, head.Place - _points[^1].Place);
        for (var i = _points.Count - 1; i >= 0; i--)
        {
            var way = (i == _points.Count - 1 ? head.Place : _points[i + 1].Place) - _points[Math.Max(0, i - 1)].Place;
            if (way == Vector2.Zero)
                continue;
            var edge = Edge(_points[i], way);
            list.AddStrip(Sprite, edge, before, Material);
            before = edge;
        }
    }

    protected override void OnDisable() => Clear();

    private StripEdge Edge(Point point, Vector2 way)
    {
        var part = Math.Clamp((World.Clock.Time - point.Time) / Life, 0, 1);
        var side = way == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(new Vector2(-way.Y, way.X));
        side *= Width * WidthAlong.At(part) / 2;
        var color = ColorAlong == null ? Color : Color * ColorAlong.At(part);
        return new StripEdge(point.Place + side, point.Place - side, 1 - part, color);
    }

    private readonly record struct Point(Vector2 Place, float Time);
}
