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

    /// <summary>All sprites, in the order in which the reader gives their art.</summary>
    internal IReadOnlyList<Sprite> Sprites { get; }

    public override string ToString() => Name;
}
