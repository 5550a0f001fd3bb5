using Zorvel.Data;

namespace Zorvel.Services.Audio;

/// <summary>The hiss of all cryo guns that blow.</summary>
public sealed class WeaponCryoFlameAudioController(IAudioService audioService, IAudioServiceUtility utility)
{
    private readonly ISoundController _attackSoundController =
        utility.RentLoopSoundController(WeaponSoundType.CryoFlameAttackLoop);

    private int _activeAttackingWeaponsCount;
    private bool _boosterActive;

    public void AddAttackingFlamethrower()
    {
        _activeAttackingWeaponsCount++;
        _attackSoundController.Volume = _boosterActive ? 0 : 1;
        if (_boosterActive)
            audioService.PlaySound(WeaponSoundType.CryoFlameBooster);
    }

    public void RemoveAttackingFlamethrower()
    {
        if (_activeAttackingWeaponsCount == 0 || --_activeAttackingWeaponsCount > 0)
            return;
        _attackSoundController.Volume = 0;
        audioService.PlaySound(WeaponSoundType.CryoFlameAttackEnd);
    }

    /// <summary>Heard from the next weapon on that begins.</summary>
    public void ChangeBoosterState(bool value)
    {
        _boosterActive = value;
        if (!value)
            audioService.TryStopSound(WeaponSoundType.CryoFlameBooster);
    }
}
