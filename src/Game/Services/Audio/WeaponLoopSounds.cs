using Zorvel.Data;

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

/// <summary>The roar of all flamethrowers that burn.</summary>
public sealed class WeaponFlamethrowerAudioController(IAudioService audioService)
{
    private int _activeAttackingFlamethrower;
    private bool _flamethrowerBoosterEnabled;

    public void AddAttackingFlamethrower()
    {
        _activeAttackingFlamethrower++;
        audioService.PlaySound(WeaponSoundType.FlamethrowerStart);
        var (loop, other) = _flamethrowerBoosterEnabled
            ? (WeaponSoundType.FlamethrowerBooster, WeaponSoundType.Flamethrower)
            : (WeaponSoundType.Flamethrower, WeaponSoundType.FlamethrowerBooster);
        audioService.TryStopSound(other);
        audioService.PlaySound(loop, loop: true);
    }

    public void RemoveAttackingFlamethrower()
    {
        if (_activeAttackingFlamethrower == 0 || --_activeAttackingFlamethrower > 0)
            return;
        audioService.PlaySound(WeaponSoundType.FlamethrowerFinish);
        audioService.TryStopSound(WeaponSoundType.Flamethrower);
    }

    /// <summary>Heard from the next weapon on that begins.</summary>
    public void ChangeFlamethrowerBoosterState(bool enabled)
    {
        _flamethrowerBoosterEnabled = enabled;
        if (!enabled)
            audioService.TryStopSound(WeaponSoundType.FlamethrowerBooster);
    }
}

/// <summary>One steady fire for all machine guns, however many there are.</summary>
public sealed class WeaponMachineGunAudioController(World world, IAudioService audioService)
{
    private const float SecondsBetweenShots = 0.12f;

    private int _activeAttackingMachineGuns;
    private bool _machineGunBoosterEnabled;
    private bool _isFiring;

    public void AddAttackingMachineGuns()
    {
        _activeAttackingMachineGuns++;
        if (!_isFiring)
            Fire().Forget();
    }

    public void RemoveAttackingMachineGuns() =>
        _activeAttackingMachineGuns = Math.Max(_activeAttackingMachineGuns - 1, 0);

    public void ResetMachineGun() => _activeAttackingMachineGuns = 0;

    /// <summary>Heard from the next shot on.</summary>
    public void ChangeMachineGunBoosterState(bool enabled) => _machineGunBoosterEnabled = enabled;

    private async Task Fire()
    {
        _isFiring = true;
        while (_activeAttackingMachineGuns > 0)
        {
            if (_machineGunBoosterEnabled)
                audioService.PlaySound(WeaponSoundType.MachineGunBoosterShot);
            audioService.PlaySound(WeaponSoundType.MachineGunOneShot, volume: _machineGunBoosterEnabled ? 1 : null);
            await world.Waits.Seconds(SecondsBetweenShots);
        }
        _isFiring = false;
    }
}

/// <summary>The hum of all lasers that burn.</summary>
public sealed class WeaponLaserAudioController(IAudioService audioService)
{
    private int _activeAttackingLasers;

    public void AddAttackingWeapon()
    {
        _activeAttackingLasers++;
        audioService.PlaySound(WeaponSoundType.LaserAttack, loop: true);
    }

    public void RemoveAttackingWeapon()
    {
        if (_activeAttackingLasers > 0 && --_activeAttackingLasers == 0)
            audioService.TryStopSound(WeaponSoundType.LaserAttack);
    }
}

/// <summary>The whirr of all boomerangs that hit something.</summary>
public sealed class WeaponBoomerangAudioController(World world, IAudioServiceUtility audioService, IUpdateRunnerService updateRunner)
    : HitLoop(world, audioService, updateRunner, WeaponSoundType.BoomerangLoop, attackTime: 0.35f)
{
    public void EnemyHit() => Hit();
}

/// <summary>The noise of all saws that cut.</summary>
public sealed class WeaponSawAudioController(World world, IAudioServiceUtility audioService, IUpdateRunnerService updateRunner)
    : HitLoop(world, audioService, updateRunner, WeaponSoundType.Saw)
{
    /// <summary>At each cut.</summary>
    public void PlaySawSound() => Hit();
}

/// <summary>The crackling of all shockers that hit something.</summary>
public sealed class WeaponShockerAudioController(World world, IAudioServiceUtility audioService, IUpdateRunnerService updateRunner)
    : HitLoop(world, audioService, updateRunner, WeaponSoundType.ShockerAttack)
{
    public void EnemyHit() => Hit();
}
