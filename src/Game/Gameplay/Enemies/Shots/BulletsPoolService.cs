using Zorvel.Data;
using Zorvel.Gameplay.Pools;

namespace Zorvel.Gameplay.Enemies;

/// <inheritdoc/>
public sealed class BulletsPoolService(Container container) : IBulletsPoolService
{
    private readonly Pools<EnemyBullet> _bullets = new(container, 30);
    private readonly Pools<PoolableComponent> _effects = new(container, 20);

    public void Initialize(IReadOnlyList<EnemyConfig> enemyList)
    {
        foreach (var look in enemyList.SelectMany(static kind => kind.AllLooks))
            Setup(look.Get());
    }

    public void Cleanup()
    {
        _bullets.Clear();
        _effects.Clear();
    }

    public EnemyBullet GetBullet(Template template) => _bullets.Of(template).Get();

    public PoolableComponent GetBulletEffect(Template template) => _effects.Of(template).Get();

    private void Setup(Template template)
    {
        foreach (var user in template.Model.GetAllInChildren<IUsesPools>(includeInactive: true))
        {
            foreach (var bullet in user.Bullets)
            {
                _bullets.Of(bullet).WarmUp();
                Setup(bullet);
            }
            foreach (var effect in user.Effects.OfType<Template>())
                _effects.Of(effect).WarmUp();
        }
    }

    private sealed class Pools<T>(Container container, int defaultCount) where T : Component
    {
        private readonly Dictionary<Template, SceneObjectPool<T>> _pools = [];

        public SceneObjectPool<T> Of(Template template)
        {
            if (_pools.TryGetValue(template, out var pool))
                return pool;
            _pools.Add(template, pool = new SceneObjectPool<T>(template, defaultCount, container, root: null));
            return pool;
        }

        public void Clear()
        {
            foreach (var pool in _pools.Values)
                pool.DisposePool();
            _pools.Clear();
        }
    }
}
