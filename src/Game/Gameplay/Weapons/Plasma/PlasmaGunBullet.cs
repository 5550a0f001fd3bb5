using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>A bullet that flies on through all enemies and hits each of them once.</summary>
public class PlasmaGunBullet : BaseBullet
{
    private readonly List<Healthable> _passedEnemies = new(20);

    public override void OnRelease()
    {
        base.OnRelease();
        _passedEnemies.Clear();
    }

    protected override void OnBulletDealDamageInRigidbody(Healthable enemy)
    {
        if (_passedEnemies.Contains(enemy))
            return;
        _passedEnemies.Add(enemy);
        DamageData.DamagePosition = Node.Position;
        if (Exists(Weapon))
            Weapon.ApplyBuffTo(enemy);
        enemy.TakeDamage(DamageData);
        OnEnemyHit();
    }
}
