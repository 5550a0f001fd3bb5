using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>One drawing, cut into the parts that move on their own. All places are in drawing units, y down.</summary>
public sealed class Drawing : DrawingNotes
{
    private readonly Sprite? _whole;
    private readonly Dictionary<string, DrawingPart> _parts = [];

    internal Drawing(string name, Vector2 corner, Vector2 size, IReadOnlyDictionary<string, string> values,
        Sprite? whole, IReadOnlyList<DrawingPart> parts) : base(values)
    {
        Name = name;
        Corner = corner;
        Size = size;
        _whole = whole;
        Parts = parts;
        var layers = parts.SelectMany(part => part.Sprites).OrderBy(layer => layer.Order).Select(layer => layer.Sprite);
        Sprites = [.. layers.Concat(whole == null ? [] : [whole]).Distinct()];
        foreach (var part in parts)
        {
            _parts.TryAdd(part.Id, part);
            _parts.TryAdd(part.Name, part);
        }
    }

    public string Name { get; }

    /// <summary>The upper left corner of the picture.</summary>
    public Vector2 Corner { get; }

    public Vector2 Size { get; }

    /// <summary>How much finer than others it is painted, for what is mostly shown enlarged.</summary>
    public float Detail => Has("detail") ? Number("detail") : 1;

    /// <summary>The picture at rest in one piece, for icons, frames and effects. Scenery has none.</summary>
    public Sprite Whole => _whole ?? throw new InvalidOperationException($"The drawing {Name} is scenery: use its parts.");

    internal bool HasWhole => _whole != null;

    /// <summary>The moving parts; the first one holds what belongs to none of them, if there is anything.</summary>
    public IReadOnlyList<DrawingPart> Parts { get; }

    /// <summary>A part by its short name ("head") or its full one ("hero-head").</summary>
    public DrawingPart this[string part] =>
        Find(part) ?? throw new KeyNotFoundException($"The drawing {Name} has no part named {part}.");

    public DrawingPart? Find(string part) => _parts.GetValueOrDefault(part);

    /// <summary>All sprites, in the order of their stored pictures.</summary>
    internal IReadOnlyList<Sprite> Sprites { get; }

    public override string ToString() => Name;
}

/// <summary>A part of a drawing that turns about a joint of its own and may hang on another part.</summary>
public sealed class DrawingPart : DrawingNotes
{
    private readonly List<DrawingLayer> _sprites = [];

    internal DrawingPart(string id, string name, Vector2 pivot, string? parentId, bool isHidden, IReadOnlyDictionary<string, string> values)
        : base(values) =>
        (Id, Name, Pivot, ParentId, IsHidden) = (id, name, pivot, parentId, isHidden);

    public string Id { get; }
    public string Name { get; }

    /// <summary>The joint, in the units of the whole drawing.</summary>
    public Vector2 Pivot { get; }

    /// <summary>The part that carries this one; it may belong to the drawing that this one lies over.</summary>
    public string? ParentId { get; }

    public DrawingPart? Parent { get; internal set; }

    /// <summary>Another state of its neighbour, such as shut eyes: show one of the two.</summary>
    public bool IsHidden { get; }

    /// <summary>Usually one sprite; more where other parts lie between its shapes.</summary>
    public IReadOnlyList<DrawingLayer> Sprites => _sprites;

    /// <summary>The outermost points of its picture in all directions, in the units of the whole drawing.</summary>
    public Vector2[] Outline { get; internal set; } = [];

    internal void Add(DrawingLayer layer) => _sprites.Add(layer);

    public override string ToString() => Id;
}

/// <summary>A sprite of a part with its place from back to front among all sprites of the drawing, from 0.</summary>
public readonly record struct DrawingLayer(Sprite Sprite, int Order);

/// <summary>What an artist has noted on a drawing or on one of its parts: the "data-…" values.</summary>
public abstract class DrawingNotes(IReadOnlyDictionary<string, string> values)
{
    internal IReadOnlyDictionary<string, string> Notes => values;

    public bool Has(string value) => values.ContainsKey(value);

    public string Text(string value) =>
        values.TryGetValue(value, out var text) ? text : throw new KeyNotFoundException($"The drawing {this} notes no {value}.");

    public float[] Numbers(string value) => NumbersIn(Text(value));

    public float Number(string value) => Numbers(value)[0];

    public Vector2 Point(string value) => Points(value)[0];

    public Vector2[] Points(string value) => [.. Numbers(value).Chunk(2).Select(pair => new Vector2(pair[0], pair[1]))];

    internal static float[] NumbersIn(string text) =>
        [.. text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(n => float.Parse(n, CultureInfo.InvariantCulture))];
}
