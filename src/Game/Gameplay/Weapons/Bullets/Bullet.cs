using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;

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

/// <summary>A pellet of the hero's gun, which draws a line behind it.</summary>
public sealed class PlayerBullet : Bullet
{
    public required TrailView TrailRenderer { get; init; }

    public override void Init(Weapon? weapon, float speed, Vector2 dir, EffectsHolder? effectsParent, DamageData damageData)
    {
        base.Init(weapon, speed, dir, effectsParent, damageData);
        TrailRenderer.Clear();
    }
}
