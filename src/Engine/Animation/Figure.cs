using System.Numerics;

namespace Engine;

/// <summary>
/// Builds a drawing as an object tree: each part is a node at its joint, named like it, on the part that carries it.
/// The figure draws as one unit, and its parts keep their places from back to front whoever carries them.
/// </summary>
public static class Figure
{
    /// <param name="origin">The point of the drawing, in its own units, that stands at the node.</param>
    /// <param name="shows">Leaves out the pictures of other parts, but not their joints: for a figure that stands half before and half behind something.</param>
    public static Node Build(Drawing drawing, Vector2 origin, int order = 0, Func<DrawingPart, bool>? shows = null)
    {
        var root = new Node(drawing.Name) { new SortingGroup { Order = order } };
        var joints = drawing.Parts.ToDictionary(part => part, part => new Node(part.Name));
        foreach (var (part, joint) in joints)
        {
            var carrier = part.Parent != null && joints.TryGetValue(part.Parent, out var parent) ? parent : root;
            carrier.Add(joint);
            joint.LocalPosition = ToWorld(part.Pivot - (carrier == root ? origin : part.Parent!.Pivot));
            foreach (var layer in shows?.Invoke(part) == false ? [] : part.Sprites)
                joint.Add(new SpriteView { Sprite = layer.Sprite, Order = layer.Order });
            if (part.IsHidden)
                joint.SetActive(false);
        }
        return root;
    }

    /// <summary>The same, standing on a point that the drawing notes, such as "feet".</summary>
    public static Node Build(Drawing drawing, string origin, int order = 0) =>
        Build(drawing, drawing.Point(origin), order);

    private static Vector2 ToWorld(Vector2 units) => new Vector2(units.X, -units.Y) * Screen.Unit;
}
