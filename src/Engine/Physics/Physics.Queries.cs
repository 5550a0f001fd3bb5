/*
 * Answers overlap and ray queries in two stages: the tree gives colliders whose bounds may touch,
 * then the filter and the exact hull test decide. Before the tree is searched, CatchUp applies
 * pending changes, so results match what code has just set. Queries share one hull and one
 * candidate list, so a query must finish before the next begins.
 */
using System.Numerics;

namespace Engine;

/// <summary>
/// Queries replace what is in the given list and find things in the order in which they first appeared in the game.
/// </summary>
public sealed partial class Physics
{
    private static readonly Comparison<Collider> ByOrder = static (a, b) => a.Order.CompareTo(b.Order);
    /// <summary>
    /// Sort is not stable, so ties need Order, for instance between colliders that all hold the
    /// ray's origin and so are at distance 0.
    /// </summary>
    private static readonly Comparison<RayHit> ByDistance = static (a, b) =>
        a.Distance != b.Distance ? a.Distance.CompareTo(b.Distance) : a.Collider.Order.CompareTo(b.Collider.Order);

    private readonly Hull _asked = new();
    /// <summary>
    /// The tree only adds to this list, so whoever calls FindNear must clear it after use.
    /// </summary>
    private readonly List<Collider> _near = [];

    /// <summary>For those who come and go too fast to keep a list of their own.</summary>
    public SpareLists<Collider> SpareLists { get; } = new();

    /// <summary>What overlaps a box that is turned by so many degrees round its middle.</summary>
    public int OverlapBox(Vector2 center, Vector2 size, float angle, ContactFilter filter, List<Collider> found)
    {
        // Without a turn the matrix stays free of rotation, so SetBox can mark the box as upright
        // and keep its tests short.
        var toWorld = angle == 0 ? Matrix3x2.Identity : Matrix3x2.CreateRotation(angle * Angles.ToRadians);
        toWorld.Translation = center;
        _asked.SetBox(Vector2.Zero, size, toWorld);
        return Overlap(_asked, filter, found);
    }

    public int OverlapCircle(Vector2 center, float radius, ContactFilter filter, List<Collider> found)
    {
        _asked.SetCircle(center, radius, Matrix3x2.Identity);
        return Overlap(_asked, filter, found);
    }

    /// <summary>What a ray meets up to a distance, nearest first.</summary>
    public int CastRay(Vector2 origin, Vector2 direction, float distance, ContactFilter filter, List<RayHit> found)
    {
        found.Clear();
        if (direction == Vector2.Zero)
            return 0;
        direction = Vector2.Normalize(direction);
        var end = origin + direction * distance;
        FindNear(new Bounds(Vector2.Min(origin, end), Vector2.Max(origin, end)));
        foreach (var collider in _near)
        {
            // The bounds of a slanted ray cover much that it misses, and a hull may be met beyond
            // the end. From (0, 0) along (3, 0) up to 5, a circle of radius 1 at (4, 0) is hit at
            // distance 3.
            if (filter.Accepts(collider) && collider.CurrentHull.Meet(origin, direction) is { } way && way <= distance)
                found.Add(new RayHit(collider, origin + direction * way, way));
        }
        _near.Clear();
        found.Sort(ByDistance);
        return found.Count;
    }

    internal void Overlap(Collider asking, ContactFilter filter, List<Collider> found)
    {
        CatchUp();
        Collect(asking.CurrentHull, filter, asking, found);
        found.Sort(ByOrder);
    }

    internal void Overlap(Body asking, ContactFilter filter, List<Collider> found)
    {
        // Catching up may move colliders between bodies, so it happens before the loop over the
        // parts; the call inside FindNear then has nothing left to do.
        CatchUp();
        foreach (var part in asking.Parts)
        {
            if (part.IsPresent)
                Collect(part.CurrentHull, filter, part, found);
        }
        found.Sort(ByOrder);
    }

    private int Overlap(Hull asked, ContactFilter filter, List<Collider> found)
    {
        found.Clear();
        Collect(asked, filter, null, found);
        found.Sort(ByOrder);
        return found.Count;
    }

    private void Collect(Hull asked, ContactFilter filter, Collider? asking, List<Collider> found)
    {
        FindNear(asked.Bounds);
        // Several parts of a body may overlap the same collider. Only results of earlier parts can
        // repeat, so the first search skips the slow look through the list.
        var known = found.Count;
        foreach (var collider in _near)
        {
            if (filter.Accepts(collider) && !IsPartOf(asking, collider) && asked.Overlaps(collider.CurrentHull) &&
                (known == 0 || !found.Contains(collider)))
                found.Add(collider);
        }
        _near.Clear();
    }

    private void FindNear(Bounds bounds)
    {
        CatchUp();
        Tree.Find(bounds, _near);
    }

    /// <summary>
    /// Two colliders without a body both have null there, which must not make them parts of one
    /// body.
    /// </summary>
    private static bool IsPartOf(Collider? asking, Collider other) =>
        asking != null && (other == asking || (other.Body != null && other.Body == asking.Body));
}

/// <summary>Where a ray enters a collider.</summary>
public readonly record struct RayHit(Collider Collider, Vector2 Point, float Distance);

/// <summary>What a query may find.</summary>
public readonly record struct ContactFilter(LayerMask Layers, bool FindsTriggers = true)
{
    public static ContactFilter Everything => new(LayerMask.All);

    /// <summary>
    /// With no layers given, the filter accepts nothing.
    /// </summary>
    public static ContactFilter Of(params ReadOnlySpan<int> layers) => new(LayerMask.Of(layers));

    public bool Accepts(Collider collider) =>
        Layers.Has(collider.Node.Layer) && (FindsTriggers || !collider.IsTrigger);
}
