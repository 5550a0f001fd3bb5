using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Small rockets hop out of each blast; their own blasts bring no more.</summary>
public sealed class RocketSpawnNewAfterHitStrategy(RocketWeapon launcher, NewRocketsAfterHitBuffData data, IAudioService audioService)
    : BaseRocketHitStrategy
{
    private readonly RocketBulletsFactory _factory = launcher.CreateFactory(launcher.BulletsHolder.NewBulletAfterHit);

    public override void OnHit(RocketWeapon rocketWeapon, RocketBullet bullet)
    {
        if (!Exists(rocketWeapon) || !Exists(bullet))
            return;
        for (var i = 0; i < data.RocketsCount; i++)
            SpawnNew(rocketWeapon, bullet, i);
    }

    private static RocketFlightStrategy ResolveFlightStrategy(int index) => index switch
    {
        1 => RocketFlightStrategy.AfterHitRight,
        2 => RocketFlightStrategy.AfterHitUp,
        _ => RocketFlightStrategy.AfterHitLeft,
    };

    private void SpawnNew(RocketWeapon rocketWeapon, RocketBullet bullet, int index)
    {
        var (rocket, place) = (_factory.Get(bullet.Node), bullet.Node.Position);
        rocket.Initialize(() => place, rocketWeapon, bullet.DamageData);
        rocket.OnCompleteCallback = _ => audioService.PlaySound(WeaponSoundType.RocketBuffSmallRockets);
        rocket.OnEnemyHitCallback = (enemy, damageData) => OnHitCallback(rocketWeapon, enemy, rocket, damageData);
        rocket.StartStrategy(ResolveFlightStrategy(index));
    }

    private void OnHitCallback(RocketWeapon rocketWeapon, Healthable enemy, RocketBullet rocket, DamageData damageData)
    {
        if (Exists(rocketWeapon))
            rocketWeapon.ApplyBuffTo(enemy);
        enemy.TakeDamage(new BuffDamageData(damageData.Damage * data.Damage, BuffType.spawnNewRocketsAfterHit, DamageType.DirectHit)
        {
            DamagePosition = rocket.Node.Position,
        });
    }
}
