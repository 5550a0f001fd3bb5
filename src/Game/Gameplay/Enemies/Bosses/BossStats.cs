using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Gameplay.Enemies;

/// <summary>How hard a boss hits by now.</summary>
public interface IBossStats
{
    float GetAttackOnHero(BossConfig config);

    float GetBulletDamage(BossConfig config);
}

/// <summary>Attacks grow with the bosses beaten in their own mode, also for a boss who ends a level.</summary>
public sealed class BossStats(NextBoss boss, IBossConfigService bossConfigService) : IBossStats
{
    public float GetAttackOnHero(BossConfig config) => config.FormulaAttack(boss.Index, bossConfigService.GetBossMaxAttack());

    public float GetBulletDamage(BossConfig config) => config.GetBulletDamage(boss.Index, bossConfigService.GetBossMaxAttack());
}
