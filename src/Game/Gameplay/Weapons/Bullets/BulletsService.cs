using System.Numerics;
using Zorvel.Gameplay.Pools;

namespace Zorvel.Gameplay.Weapons;

/// <inheritdoc/>
public sealed class BulletsService(Container container) : IBulletsService
{
    private readonly Dictionary<Template, object> _pools = [];

    /// <summary>Outlives the scenes, and the bullets with it.</summary>
    private Node Root => field ??= MakeRoot();

    public void WarmUp(Template bulletTemplate, int count)
    {
        if (!_pools.ContainsKey(bulletTemplate))
            AddPool<BaseBullet>(bulletTemplate, count).WarmUp();
    }

    public BaseBullet Get(Template bulletTemplate) => ((SceneObjectPool<BaseBullet>)_pools[bulletTemplate]).Get();

    public T Get<T>(Template template, Vector2 position, Node? parent = null, float rotation = 0) where T : Component, IPoolable<T> =>
        ((SceneObjectPool<T>?)_pools.GetValueOrDefault(template) ?? AddPool<T>(template, 0)).Get(position, parent, rotation);

    public void ReleaseBullets()
    {
        foreach (var pool in _pools.Values.OfType<SceneObjectPool<BaseBullet>>())
            pool.ReleaseAllElements();
    }

    private SceneObjectPool<T> AddPool<T>(Template template, int count) where T : Component
    {
        var pool = new SceneObjectPool<T>(template, count, container, Root);
        _pools.Add(template, pool);
        return pool;
    }

    private Node MakeRoot()
    {
        var root = container.World.Scenes.Spawn("Bullets");
        root.KeepForever();
        return root;
    }
}
