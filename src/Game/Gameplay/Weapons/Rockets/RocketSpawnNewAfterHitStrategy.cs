/*
 * Launches a fan of small rockets from the place of a blast. RocketWeapon calls OnHit when a
 * salvo's rocket completes; SpawnNew then takes each rocket from the launcher, wires its callbacks
 * and starts its hop. The completion callback only plays a sound, so the chain ends there.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Small rockets hop out of each blast; their own blasts bring no more.</summary>
public sealed class RocketSpawnNewAfterHitStrategy(RocketWeapon launcher, NewRocketsAfterHitBuffData data, IAudioService audioService)
{
    public void OnHit(RocketBullet bullet)
    {
        if (!Exists(launcher))
            return;
        for (var i = 0; i < data.RocketsCount; i++)
            SpawnNew(bullet, i);
    }

    /// <summary>
    /// Five rockets go left, right, up, left, left: index 0 and those past 2 share the default.
    /// </summary>
    private static RocketFlightStrategy ResolveFlightStrategy(int index) => index switch
    {
        1 => RocketFlightStrategy.AfterHitRight,
        2 => RocketFlightStrategy.AfterHitUp,
        _ => RocketFlightStrategy.AfterHitLeft,
    };

    private void SpawnNew(RocketBullet bullet, int index)
    {
        // The place is read now, so the target doesn't hang on the old rocket's node later.
        var (rocket, place) = (launcher.GetRocket(launcher.BulletsHolder.NewBulletAfterHit, bullet.Node), bullet.Node.Position);
        rocket.Initialize(() => place, launcher, bullet.DamageData);
        rocket.OnCompleteCallback = landed => audioService.PlaySound(WeaponSoundType.RocketBuffSmallRockets, at: landed.Node);
        rocket.OnEnemyHitCallback = (enemy, damageData) => OnHitCallback(enemy, rocket, damageData);
        rocket.StartStrategy(ResolveFlightStrategy(index));
    }

    private void OnHitCallback(Healthable enemy, RocketBullet rocket, DamageData damageData)
    {
        // Asked again, since the launcher can vanish while the rocket flies; the damage is dealt
        // regardless.
        if (Exists(launcher))
            launcher.ApplyBuffTo(enemy);
        // The buff's damage is a factor: 40 times 0.5 deals 20.
        enemy.TakeDamage(new BuffDamageData(damageData.Damage * data.Damage, BuffType.spawnNewRocketsAfterHit, DamageType.DirectHit)
        {
            DamagePosition = rocket.Node.Position,
        });
    }
}
