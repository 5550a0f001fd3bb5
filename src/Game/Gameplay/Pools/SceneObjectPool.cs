/*
 * Keeps each object either in the free list or in the used set, and moves it between them on Get
 * and Release. InitRoot comes first, because new and returned objects hang on that root, inactive.
 * Objects destroyed elsewhere are dropped when the pool counts, creates or takes.
 */
using System.Numerics;

namespace Zorvel.Gameplay.Pools;

/// <inheritdoc cref="ISceneObjectPool{T}"/>
public sealed class SceneObjectPool<T>(Template template, int defaultCount, Container container) : ISceneObjectPool<T>
    where T : Component
{
    private static readonly Vector2 OutOfSight = new(-50, -50);

    private readonly List<T> _freeObjects = [];
    private readonly HashSet<T> _usedObjects = [];
    private Node? _defaultRoot;

    public int Capacity
    {
        get
        {
            ForgetDestroyed();
            return _freeObjects.Count + _usedObjects.Count;
        }
    }

    public void InitRoot(Node? defaultRoot)
    {
        _defaultRoot = container.World.Scenes.Spawn($"{typeof(T).Name}_Pool_From_{template.Name}", defaultRoot);
        _defaultRoot.Position = OutOfSight;
    }

    public void WarmUp()
    {
        while (_freeObjects.Count < defaultCount)
            _freeObjects.Add(CreateObject());
    }

    public T Get() => Use(TakeFree() ?? CreateObject());

    public T Get(Node? parent)
    {
        var element = Get();
        element.Node.SetParent(parent);
        return element;
    }

    /// <summary>
    /// Parent, position and rotation are set while the object is still inactive, and Use wakes it
    /// last. Without a rotation it keeps the one it has.
    /// </summary>
    public T Get(Vector2 position, Node? parent, float? rotation = null)
    {
        var element = TakeFree() ?? CreateObject();
        element.Node.SetParent(parent);
        element.Node.Position = position;
        if (rotation is { } angle)
            element.Node.Rotation = angle;
        return Use(element);
    }

    public void Release(T element)
    {
        // Leaving the used set comes first, so a second release of the same object ends here. A
        // destroyed object is forgotten without becoming free.
        if (!_usedObjects.Remove(element) || !Exists(element))
            return;
        (element as IPoolable<T>)?.OnRelease();
        element.Node.SetParent(_defaultRoot);
        element.Node.SetActive(false);
        // Set after the change of parent, so that it lies at the root, out of sight.
        element.Node.LocalPosition = Vector2.Zero;
        _freeObjects.Add(element);
    }

    public void ReleaseAllElements()
    {
        // Works on a copy, because Release changes the set during the loop.
        foreach (var element in _usedObjects.ToList())
            Release(element);
    }

    public void DisposePool()
    {
        // Brings used objects back under the root, so that they go with it when it is destroyed.
        ReleaseAllElements();
        _freeObjects.Clear();
        _defaultRoot?.Destroy();
    }

    private T Use(T element)
    {
        // Counted as used before it wakes, so a release from within OnTake would already find it.
        _usedObjects.Add(element);
        element.Node.SetActive(true);
        (element as IPoolable<T>)?.OnTake();
        return element;
    }

    private T? TakeFree()
    {
        while (_freeObjects.Count > 0)
        {
            // Takes from the end, so the object released last is used again first.
            var element = _freeObjects[^1];
            _freeObjects.RemoveAt(_freeObjects.Count - 1);
            if (Exists(element))
                return element;
        }
        return null;
    }

    private T CreateObject()
    {
        ForgetDestroyed();
        var element = container.Spawn<T>(template, _defaultRoot);
        // Stays inactive until Use, and learns its pool before its first OnTake.
        element.Node.SetActive(false);
        (element as IPoolable<T>)?.SetPool(this);
        return element;
    }

    private void ForgetDestroyed()
    {
        _freeObjects.RemoveAll(static element => element.IsGone);
        _usedObjects.RemoveWhere(static element => element.IsGone);
    }
}
