/*
 * Lights a living enemy, or renews the fire that it already has, with damage taken from the
 * current attack power of the player's own weapon. The burning itself is done by a
 * TakeDamageByTimeComponent on the enemy, which Ignite adds together with flames and a sound.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;
using Zorvel.Services.Audio;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Sets enemies on fire. It burns as hard as the hero's own gun hits, whatever lit it.</summary>
public sealed class FlamethrowerFireToEnemyBuff(FlameThrowerBurningData data) : WeaponToEnemyBuff
{
    [Inject] private readonly IZorvelRuntimeService _runtimeService = null!;
    [Inject] private readonly IAudioService _audioService = null!;

    public override void ApplyBuff(Healthable enemy)
    {
        if (!enemy.HealthComponent.IsAlive)
            return;
        var damage = _runtimeService.Level.Player.PlayerWeapon.CurrentAttackPower;
        // A running fire gets fresh numbers instead of a second fire beside it, so quick hits
        // don't pile up burns.
        if (enemy.Get<TakeDamageByTimeComponent>() is { HasEnded: false } fire)
            fire.Initialize(data, damage, BuffType.burningEffect);
        else
            Ignite(enemy, damage);
    }

    private void Ignite(Healthable enemy, float damage)
    {
        var fire = enemy.Node.Add<TakeDamageByTimeComponent>();
        if (enemy.Get<LongDamageEffectComponent>() is { } effects)
        {
            effects.Handle(EffectName.FlamethrowerBuff, sortingOrder: 0);
            // Hooked up before the fire starts, so that its end puts out the flames.
            fire.OnEffectEnded += () => effects.Release(EffectName.FlamethrowerBuff);
        }
        _audioService.PlaySound(BuffSoundType.BuffIgnite, at: enemy.Node);
        // The numbers must be set before the damage starts.
        fire.Initialize(data, damage, BuffType.burningEffect);
        fire.StartDealDamage();
    }
}
