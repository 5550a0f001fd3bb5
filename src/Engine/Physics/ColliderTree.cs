using nkast.Aether.Physics2D.Collision;

namespace Engine;

/// <summary>All colliders that queries can find, sorted by where they are.</summary>
internal sealed class ColliderTree
{
    private readonly DynamicTree<Collider> _tree = new();
    private readonly BroadPhaseQueryCallback _collect;
    private List<Collider> _found = [];

    public ColliderTree() => _collect = Collect;

    public int Add(Collider collider, Bounds bounds)
    {
        var box = BoxOf(bounds);
        var place = _tree.AddProxy(ref box);
        _tree.SetUserData(place, collider);
        return place;
    }

    public void Move(int place, Bounds bounds)
    {
        var box = BoxOf(bounds);
        _tree.MoveProxy(place, ref box, default);
    }

    public void Remove(int place)
    {
        // The tree would remember it, and with it the collider's whole scene.
        _tree.SetUserData(place, null!);
        _tree.RemoveProxy(place);
    }

    /// <summary>Adds the colliders whose bounds may touch the given ones, in no order.</summary>
    public void Find(Bounds bounds, List<Collider> found)
    {
        _found = found;
        var box = BoxOf(bounds);
        _tree.Query(_collect, ref box);
    }

    private bool Collect(int place)
    {
        _found.Add(_tree.GetUserData(place));
        return true;
    }

    private static AABB BoxOf(Bounds bounds) => new(bounds.Min.ToAether(), bounds.Max.ToAether());
}
