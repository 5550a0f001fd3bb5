using System.Numerics;
using Zorvel.Framework.Pools;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Keeps bullets ready, so that none is made during a fight. Weapons with the same bullet share them.</summary>
public interface IBulletsService
{
    /// <summary>Makes so many, unless there are some already.</summary>
    void WarmUp(Template bulletTemplate, int count);

    /// <summary>A bullet of a template that was warmed up.</summary>
    BaseBullet Get(Template bulletTemplate);

    /// <summary>A rocket or a blow. Their pools grow as they are needed.</summary>
    T Get<T>(Template template, Vector2 position, Node? parent = null, float rotation = 0) where T : Component, IPoolable<T>;

    /// <summary>Takes back the bullets that are in the air, so that none flies on into the next level.</summary>
    void ReleaseBullets();
}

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
