using System.Numerics;

namespace Engine;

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

    internal void Add(DrawingLayer layer) => _sprites.Add(layer);

    public override string ToString() => Id;
}
