namespace Zorvel.Framework.Pools;

/// <summary>A pool for each template of which somebody wants an object.</summary>
/// <param name="root">What the pools hang on.</param>
public sealed class TemplatePools(Container container, Node? root = null)
{
    private readonly Dictionary<Template, ISceneObjectPool> _pools = [];

    /// <param name="defaultCount">How many objects the pool lays ready when it is warmed up; counts when it is made.</param>
    public SceneObjectPool<T> Of<T>(Template template, int defaultCount = 0) where T : Component
    {
        if (_pools.TryGetValue(template, out var known))
            return (SceneObjectPool<T>)known;
        var pool = new SceneObjectPool<T>(template, defaultCount, container, root);
        _pools.Add(template, pool);
        return pool;
    }

    /// <summary>Takes back all objects of one class.</summary>
    public void Release<T>() where T : Component
    {
        foreach (var pool in _pools.Values.OfType<SceneObjectPool<T>>())
            pool.ReleaseAllElements();
    }

    /// <summary>Destroys everything, also what is in use.</summary>
    public void Clear()
    {
        foreach (var pool in _pools.Values)
            pool.DisposePool();
        _pools.Clear();
    }
}
