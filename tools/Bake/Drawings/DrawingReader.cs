using System.Numerics;
using System.Xml.Linq;
using SkiaSharp;

namespace Engine.Baking;

/// <summary>Cuts an SVG file into the parts of a drawing.</summary>
internal sealed class DrawingReader
{
    private const string DataPrefix = "data-";
    private const int OutlineDirections = 32;

    private readonly string _name;
    private readonly string _prefix;
    private readonly XElement _root;
    private readonly SKRect _frame;
    private readonly ShapeBounds _bounds;
    private readonly Dictionary<string, string> _values;
    private readonly List<DrawingPart> _parts = [];
    private readonly List<(DrawingPart Part, IReadOnlyList<XElement> Groups, IReadOnlyList<XElement> Shapes)> _runs = [];

    private DrawingReader(string name, string svg)
    {
        _name = name;
        _prefix = name[(name.LastIndexOf('/') + 1)..] + "-";
        _root = XElement.Parse(svg, LoadOptions.SetLineInfo);
        _values = NotesOn(_root);
        var box = DrawingNotes.NumbersIn(_root.Attribute("viewBox")?.Value ?? throw new FormatException($"The drawing {name} has no viewBox."));
        _frame = SKRect.Create(box[0], box[1], box[2], box[3]);
        _bounds = new ShapeBounds(_root);
        _bounds.Check();
    }

    /// <summary>Also gives what its sprites show, in their order.</summary>
    public static (Drawing Drawing, IReadOnlyList<SpriteArt> Art) Read(string name, string svg)
    {
        var reader = new DrawingReader(name, svg);
        reader.CutAll();
        return reader.Finish();
    }

    private static Vector2[] Outermost(Vector2[] points) => points.Length == 0 ? [] :
    [
        .. Enumerable.Range(0, OutlineDirections).Select(step => Angles.Direction(step * 360f / OutlineDirections))
            .Select(direction => points.MaxBy(point => Vector2.Dot(point, direction))).Distinct(),
    ];

    private void CutAll()
    {
        var own = new DrawingPart(_name, "", new Vector2(_frame.MidX, _frame.MidY), null, false, new Dictionary<string, string>());
        Cut(_root, own, []);
        if (_runs.Any(run => run.Part == own))
            _parts.Insert(0, own);
        LinkParents();
    }

    /// <summary>Collects the shapes of a group in runs that end where a part of its own begins.</summary>
    private void Cut(XElement group, DrawingPart part, IReadOnlyList<XElement> groups)
    {
        var run = new List<XElement>();
        foreach (var element in group.Elements())
        {
            var isPart = IsPart(element);
            if (!isPart && !element.Descendants().Any(IsPart))
            {
                if (ShapeBounds.IsDrawn(element))
                    run.Add(element);
                continue;
            }
            EndRun();
            Cut(element, isPart ? AddPart(element, part) : part, [.. groups, element]);
        }
        EndRun();

        void EndRun()
        {
            if (run.Count == 0)
                return;
            _runs.Add((part, groups, run));
            run = [];
        }
    }

    private static Dictionary<string, string> NotesOn(XElement element) => element.Attributes()
        .Where(a => a.Name.LocalName.StartsWith(DataPrefix, StringComparison.Ordinal)).ToDictionary(a => a.Name.LocalName[DataPrefix.Length..], a => a.Value);

    private static bool IsPart(XElement element) => element.Name.LocalName == "g" && element.Attribute("id") != null;

    private DrawingPart AddPart(XElement group, DrawingPart around)
    {
        var id = group.Attribute("id")!.Value;
        var pivot = group.Attribute("data-pivot") is { } joint ? DrawingNotes.NumbersIn(joint.Value) : [_frame.MidX, _frame.MidY];
        var parent = group.Attribute("data-parent")?.Value ?? (around.Id == _name ? null : around.Id);
        var part = new DrawingPart(id, id.StartsWith(_prefix, StringComparison.Ordinal) ? id[_prefix.Length..] : id, new Vector2(pivot[0], pivot[1]),
            parent, group.Attribute("display")?.Value == "none", NotesOn(group));
        _parts.Add(part);
        return part;
    }

    private void LinkParents()
    {
        foreach (var part in _parts)
            part.Parent = _parts.Find(other => other.Id == part.ParentId);
    }

    private (Drawing, IReadOnlyList<SpriteArt>) Finish()
    {
        var art = new List<SpriteArt>();
        var isOnePiece = _runs.Count == 1;
        foreach (var (part, groups, shapes) in _runs)
        {
            var area = isOnePiece ? _frame : Area(groups, shapes);
            if (part.Id == _name)
                area = SKRect.Intersect(area, _frame);
            var name = part.Sprites.Count == 0 ? part.Id : $"{part.Id}+{part.Sprites.Count}";
            var corner = new Vector2(area.Left, area.Top);
            var sprite = new Sprite(name, new Vector2(area.Width, area.Height), part.Pivot - corner, isOnePiece ? Slice() : default);
            part.Add(new DrawingLayer(sprite, art.Count));
            art.Add(new SpriteArt(_root, area, groups, shapes));
        }

        foreach (var runs in _runs.GroupBy(static run => run.Part))
            runs.Key.Outline = Outermost([.. runs.SelectMany(run => _bounds.Edge(run.Groups, run.Shapes))]);

        var size = new Vector2(_frame.Width, _frame.Height);
        var whole = isOnePiece ? _parts.Find(part => part.Sprites.Count > 0)!.Sprites[0].Sprite : null;
        if (!isOnePiece && !_values.ContainsKey("scenery"))
        {
            whole = new Sprite(_name, size, size / 2, Slice());
            art.Add(new SpriteArt(_root, _frame, [], [.. _root.Elements().Where(ShapeBounds.IsDrawn)]));
        }
        return (new Drawing(_name, new Vector2(_frame.Left, _frame.Top), size, _values, whole, _parts), art);
    }

    private Edges Slice() => _values.TryGetValue("slice", out var text) && DrawingNotes.NumbersIn(text) is [var left, var top, var right, var bottom]
        ? new Edges(left, top, right, bottom)
        : default;

    /// <summary>Whole units with a clear rim, so that a turned sprite keeps smooth edges.</summary>
    private SKRect Area(IReadOnlyList<XElement> groups, IReadOnlyList<XElement> shapes)
    {
        var ink = _bounds.Of(groups, shapes);
        return new SKRect(MathF.Floor(ink.Left) - 1, MathF.Floor(ink.Top) - 1, MathF.Ceiling(ink.Right) + 1, MathF.Ceiling(ink.Bottom) + 1);
    }
}
