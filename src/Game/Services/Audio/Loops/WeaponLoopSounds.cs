using Zorvel.Services.Updates;

namespace Zorvel.Services.Audio;

/// <summary>The sounds that all weapons of a kind share; each is made when its kind first attacks.</summary>
public sealed class WeaponLoopSounds(
    World world, IAudioService audioService, IAudioServiceUtility audioUtility, IUpdateRunnerService updateRunner)
{
    public WeaponSawAudioController SawAudioController => field ??= new(world, audioUtility, updateRunner);

    public WeaponShockerAudioController ShockerAudioController => field ??= new(world, audioUtility, updateRunner);

    public WeaponBoomerangAudioController BoomerangAudioController => field ??= new(world, audioUtility, updateRunner);

    public WeaponLaserAudioController LaserAudioController => field ??= new(audioService);

    public WeaponFlamethrowerAudioController FlamethrowerAudioController => field ??= new(audioService);

    public WeaponCryoFlameAudioController CryoFlameAudioController => field ??= new(audioService, audioUtility);

    public WeaponMachineGunAudioController MachineGunAudioController => field ??= new(world, audioService);
}
