using Zorvel.Data;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Showcases;

/// <summary>Bosses as they are for one who has beaten two.</summary>
public sealed class ShownBossStats : IBossStats
{
    private const int Step = 2;

    public float GetAttackOnHero(BossConfig config) => config.FormulaAttack(Step, Step);

    public float GetBulletDamage(BossConfig config) => config.GetBulletDamage(Step, Step);
}
