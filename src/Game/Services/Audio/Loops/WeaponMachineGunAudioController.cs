using Zorvel.Data;

namespace Zorvel.Services.Audio;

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
            audioService.PlaySound(WeaponSoundType.MachineGunOneShot);
            await world.Waits.Seconds(SecondsBetweenShots);
        }
        _isFiring = false;
    }
}
