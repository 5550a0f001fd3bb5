using System.Numerics;

namespace Zorvel.Framework.Pools;

/// <summary>A pooled component that wants to know when it is taken and given back.</summary>
public interface IPoolable<T> where T : Component
{
    /// <summary>Called once, before the object is first taken.</summary>
    void SetPool(SceneObjectPool<T> pool)
    {
    }

    void OnTake()
    {
    }

    void OnRelease()
    {
    }
}

/// <summary>What pools of different classes have in common.</summary>
internal interface ISceneObjectPool
{
    void DisposePool();
}

/// <summary>Objects of one template that are used again instead of being made anew.</summary>
/// <param name="defaultCount">How many are made ahead.</param>
/// <param name="root">What the object hangs on that carries the unused ones.</param>
public sealed class SceneObjectPool<T>(Template template, int defaultCount, Container container, Node? root) : ISceneObjectPool where T : Component
{
    private static readonly Vector2 OutOfSight = new(-50, -50);

    private readonly List<T> _freeObjects = [];
    private readonly HashSet<T> _usedObjects = [];
    private readonly Node _defaultRoot = MakeRoot(container.World, template, root);

    /// <summary>All objects of the pool, in use or not.</summary>
    public int Capacity
    {
        get
        {
            ForgetDestroyed();
            return _freeObjects.Count + _usedObjects.Count;
        }
    }

    /// <summary>Makes objects until the default number of them is free.</summary>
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

    /// <summary>It wakes in its place, so that nothing trails from where it lay.</summary>
    public T Get(Vector2 position, Node? parent, float? rotation = null)
    {
        var element = TakeFree() ?? CreateObject();
        element.Node.SetParent(parent);
        element.Node.Position = position;
        if (rotation is { } angle)
            element.Node.Rotation = angle;
        return Use(element);
    }

    /// <summary>Takes an object back; one that is not in use is left alone.</summary>
    public void Release(T element)
    {
        if (!_usedObjects.Remove(element) || !Exists(element))
            return;
        (element as IPoolable<T>)?.OnRelease();
        element.Node.SetParent(_defaultRoot);
        element.Node.SetActive(false);
        element.Node.LocalPosition = Vector2.Zero;
        _freeObjects.Add(element);
    }

    public void ReleaseAllElements()
    {
        foreach (var element in _usedObjects.ToList())
            Release(element);
    }

    /// <summary>Takes everything back and destroys it.</summary>
    public void DisposePool()
    {
        ReleaseAllElements();
        _freeObjects.Clear();
        _defaultRoot.Destroy();
    }

    private static Node MakeRoot(World world, Template template, Node? parent)
    {
        var root = world.Scenes.Spawn($"{typeof(T).Name}_Pool_From_{template.Name}", parent);
        root.Position = OutOfSight;
        return root;
    }

    private T Use(T element)
    {
        _usedObjects.Add(element);
        element.Node.SetActive(true);
        (element as IPoolable<T>)?.OnTake();
        return element;
    }

    private T? TakeFree()
    {
        while (_freeObjects.Count > 0)
        {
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
