using Zorvel.Data;
using Zorvel.Gameplay.Pools;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Keeps the bullets of enemies and the effects of their hits from the load of a level to its end.</summary>
public interface IBulletsPoolService
{
    /// <summary>Lays ready what these kinds need, in every look and with all that comes out of them. Their looks must be loaded.</summary>
    void Initialize(IReadOnlyList<EnemyConfig> enemyList);

    /// <summary>Takes everything away, also what still flies.</summary>
    void Cleanup();

    /// <summary>A template that nobody announced gets its pool now.</summary>
    EnemyBullet GetBullet(Template template);

    /// <inheritdoc cref="GetBullet"/>
    PoolableComponent GetBulletEffect(Template template);
}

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

/// <summary>A part of a template that tells what is to lie ready for it before the battle.</summary>
public interface IUsesPools
{
    IEnumerable<Template> Bullets => [];

    IEnumerable<Template?> Effects { get; }
}
