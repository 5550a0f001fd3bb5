namespace Engine;

public partial class Node
{
    /// <summary>The first component of a class, base class or interface.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
        {
            if (component is T found)
                return found;
        }
        return null;
    }

    /// <summary>The same, for a component that must be there.</summary>
    public T Need<T>() where T : class =>
        Get<T>() ?? throw new InvalidOperationException($"{Name} has no {typeof(T).Name}.");

    /// <summary>On this node or its nearest ancestor that has one.</summary>
    public T? GetInParents<T>() where T : class => Get<T>() ?? Parent?.GetInParents<T>();

    /// <summary>All on this node and its ancestors, nearest first.</summary>
    public IEnumerable<T> GetAllInParents<T>() where T : class
    {
        for (var at = this; at != null; at = at.Parent)
        {
            foreach (var found in at._components.OfType<T>())
                yield return found;
        }
    }

    /// <summary>On this node or the first of its descendants that has one.</summary>
    public T? GetInChildren<T>(bool includeInactive = false) where T : class
    {
        if (Get<T>() is { } own)
            return own;
        foreach (var child in _children)
        {
            if ((includeInactive || child._activeSelf) && child.GetInChildren<T>(includeInactive) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>All on this node and its descendants, in the order of the tree.</summary>
    public List<T> GetAllInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        CollectInChildren(found, includeInactive);
        return found;
    }

    private void CollectInChildren<T>(List<T> found, bool includeInactive = false) where T : class
    {
        foreach (var component in _components)
        {
            if (component is T match)
                found.Add(match);
        }
        foreach (var child in _children)
        {
            if (includeInactive || child._activeSelf)
                child.CollectInChildren(found, includeInactive);
        }
    }

    /// <summary>A descendant by its path of names, such as "Body/Arm", or by its bare name at any depth.</summary>
    public Node? Find(ReadOnlySpan<char> path)
    {
        var slash = path.IndexOf('/');
        if (slash >= 0)
            return FindChild(path[..slash])?.Find(path[(slash + 1)..]);
        if (FindChild(path) is { } child)
            return child;
        foreach (var inner in _children)
        {
            if (inner.Find(path) is { } found)
                return found;
        }
        return null;
    }

    private Node? FindChild(ReadOnlySpan<char> name)
    {
        foreach (var child in _children)
        {
            if (name.SequenceEqual(child.Name))
                return child;
        }
        return null;
    }
}
