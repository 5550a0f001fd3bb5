using Zorvel.Data;
using Zorvel.Framework.Pools;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Keeps the bullets of enemies and the effects of their hits from the load of a level to its end.</summary>
public interface IBulletsPoolService
{
    /// <summary>Lays ready what these kinds need, in every look and with all that comes out of them. Their looks must be loaded.</summary>
    void Initialize(IReadOnlyList<EnemyConfig> enemyList);

    /// <summary>Takes back what still flies.</summary>
    void ReleaseBullets();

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
    private readonly TemplatePools _pools = new(container);

    public void Initialize(IReadOnlyList<EnemyConfig> enemyList)
    {
        foreach (var look in enemyList.SelectMany(static kind => kind.AllLooks))
            Setup(look.Get());
    }

    public void ReleaseBullets() => _pools.Release<EnemyBullet>();

    public void Cleanup() => _pools.Clear();

    public EnemyBullet GetBullet(Template template) => Bullets(template).Get();

    public PoolableComponent GetBulletEffect(Template template) => Effects(template).Get();

    private SceneObjectPool<EnemyBullet> Bullets(Template template) => _pools.Of<EnemyBullet>(template, 30);

    private SceneObjectPool<PoolableComponent> Effects(Template template) => _pools.Of<PoolableComponent>(template, 20);

    private void Setup(Template template)
    {
        foreach (var user in template.Model.GetAllInChildren<IUsesPools>(includeInactive: true))
        {
            foreach (var bullet in user.Bullets)
            {
                Bullets(bullet).WarmUp();
                Setup(bullet);
            }
            foreach (var effect in user.Effects.OfType<Template>())
                Effects(effect).WarmUp();
        }
    }
}

/// <summary>A part of a template that tells what is to lie ready for it before the battle.</summary>
public interface IUsesPools
{
    IEnumerable<Template> Bullets => [];

    IEnumerable<Template?> Effects { get; }
}
