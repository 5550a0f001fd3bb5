using Zorvel.Data;
using Zorvel.Services.Updates;

namespace Zorvel.Services.Audio;

/// <summary>The noise of all saws that cut.</summary>
public sealed class WeaponSawAudioController(World world, IAudioServiceUtility audioService, IUpdateRunnerService updateRunner)
    : HitLoop(world, audioService, updateRunner, WeaponSoundType.Saw)
{
    /// <summary>At each cut.</summary>
    public void PlaySawSound() => Hit();
}
