using Zorvel.Data;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>A plain bullet: it hits one enemy.</summary>
public class Bullet : BaseBullet
{
    protected override void OnBulletDealDamageInRigidbody(Healthable enemy)
    {
        DamageData.DamagePosition = Node.Position;
        if (Exists(Weapon))
            Weapon.ApplyBuffTo(enemy);
        enemy.TakeDamage(DamageData);
        if (Exists(Weapon))
            Weapon.ShowHit(Node.Position);
        OnEnemyHit();
        ForceDestroy();
    }
}
