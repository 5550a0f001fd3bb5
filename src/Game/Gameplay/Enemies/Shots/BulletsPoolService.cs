using Zorvel.Data;
using Zorvel.Gameplay.Pools;

namespace Zorvel.Gameplay.Enemies;

/// <inheritdoc/>
public sealed class BulletsPoolService(Container container) : IBulletsPoolService
{
    private readonly TemplatePools _pools = new(container);

    public void Initialize(IReadOnlyList<EnemyConfig> enemyList)
    {
        foreach (var look in enemyList.SelectMany(static kind => kind.AllLooks))
            Setup(look.Get());
    }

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
