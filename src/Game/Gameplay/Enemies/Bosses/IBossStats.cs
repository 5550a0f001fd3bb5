using Zorvel.Data;

namespace Zorvel.Gameplay.Enemies;

/// <summary>How hard a boss hits by now.</summary>
public interface IBossStats
{
    float GetAttackOnHero(BossConfig config);

    float GetBulletDamage(BossConfig config);
}
