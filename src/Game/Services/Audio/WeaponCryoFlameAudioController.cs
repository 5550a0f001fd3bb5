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
        UpdateAttackSound();
    }

    public void RemoveAttackingFlamethrower()
    {
        if (_activeAttackingWeaponsCount == 0)
            return;
        _activeAttackingWeaponsCount--;
        UpdateAttackSound();
    }

    /// <summary>Heard from the next weapon on that begins or ends.</summary>
    public void ChangeBoosterState(bool value)
    {
        _boosterActive = value;
        if (!value)
            audioService.TryStopSound(WeaponSoundType.CryoFlameBooster);
    }

    private void UpdateAttackSound()
    {
        var isBlowing = _activeAttackingWeaponsCount > 0;
        _attackSoundController.Volume = isBlowing && !_boosterActive ? 1 : 0;
        if (!isBlowing)
            audioService.PlaySound(WeaponSoundType.CryoFlameAttackEnd);
        else if (_boosterActive)
            audioService.PlaySound(WeaponSoundType.CryoFlameBooster);
    }
}
