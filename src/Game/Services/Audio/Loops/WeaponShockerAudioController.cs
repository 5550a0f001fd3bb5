using Zorvel.Data;
using Zorvel.Services.Updates;

namespace Zorvel.Services.Audio;

/// <summary>The crackling of all shockers that hit something.</summary>
public sealed class WeaponShockerAudioController(World world, IAudioServiceUtility audioService, IUpdateRunnerService updateRunner)
    : HitLoop(world, audioService, updateRunner, WeaponSoundType.ShockerAttack)
{
    public void EnemyHit() => Hit();
}
