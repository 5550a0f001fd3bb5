using Zorvel.Data;
using Zorvel.Services.Updates;

namespace Zorvel.Services.Audio;

/// <summary>The whirr of all boomerangs that hit something.</summary>
public sealed class WeaponBoomerangAudioController(World world, IAudioServiceUtility audioService, IUpdateRunnerService updateRunner)
    : HitLoop(world, audioService, updateRunner, WeaponSoundType.BoomerangLoop, attackTime: 0.35f)
{
    public void EnemyHit() => Hit();
}
