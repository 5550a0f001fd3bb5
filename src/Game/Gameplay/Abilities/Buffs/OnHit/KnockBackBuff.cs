/*
 * Rolls on each hit and, on success, pushes the enemy and plays an effect and a sound.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Services.Audio;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>A hit may throw the enemy back.</summary>
public sealed class KnockBackBuff(PushData data) : WeaponToEnemyBuff
{
    [Inject] private readonly IEffectsService _effectsService = null!;
    [Inject] private readonly IAudioService _audioService = null!;

    public override void ApplyBuff(Healthable enemy)
    {
        // An enemy that AsVictim gives nothing for is left alone even after a lucky roll, without
        // effect or sound.
        if (!Roll(data.Chance) || enemy.AsVictim() is not { } victim)
            return;
        victim.Mover.KnockBack(data.PushValue);
        _effectsService.PlayOn(enemy, EffectName.EnemyPush);
        _audioService.PlaySound(BuffSoundType.BuffPush);
    }
}
