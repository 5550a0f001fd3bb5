using System.Numerics;
using Zorvel.Gameplay.Pools;

namespace Zorvel.Gameplay.Weapons;

/// <inheritdoc/>
public sealed class BulletsService(Container container) : IBulletsService
{
    private TemplatePools Pools => field ??= new(container, MakeRoot());

    public void WarmUp(Template bulletTemplate, int count)
    {
        var pool = Pools.Of<BaseBullet>(bulletTemplate, count);
        if (pool.Capacity == 0)
            pool.WarmUp();
    }

    public BaseBullet Get(Template bulletTemplate) => Pools.Of<BaseBullet>(bulletTemplate).Get();

    public T Get<T>(Template template, Vector2 position, Node? parent = null, float rotation = 0) where T : Component, IPoolable<T> =>
        Pools.Of<T>(template).Get(position, parent, rotation);

    public void ReleaseBullets() => Pools.Release<BaseBullet>();

    /// <summary>Outlives the scenes, and the bullets with it.</summary>
    private Node MakeRoot()
    {
        var root = container.World.Scenes.Spawn("Bullets");
        root.KeepForever();
        return root;
    }
}
