using Zorvel.Gameplay.Pools;

namespace Zorvel.Gameplay.Weapons;

/// <inheritdoc/>
public sealed class BulletsService(Container container) : IBulletsService
{
    private readonly Dictionary<Template, SceneObjectPool<BaseBullet>> _bulletsPool = [];

    /// <summary>Outlives the scenes, and the bullets with it.</summary>
    private Node Root => field ??= MakeRoot();

    public void WarmUp(Template bulletTemplate, int count)
    {
        if (_bulletsPool.ContainsKey(bulletTemplate))
            return;
        var pool = new SceneObjectPool<BaseBullet>(bulletTemplate, count, container);
        pool.InitRoot(Root);
        pool.WarmUp();
        _bulletsPool.Add(bulletTemplate, pool);
    }

    public BaseBullet Get(Template bulletTemplate) => _bulletsPool[bulletTemplate].Get();

    private Node MakeRoot()
    {
        var root = container.World.Scenes.Spawn("Bullets");
        root.KeepForever();
        return root;
    }
}
