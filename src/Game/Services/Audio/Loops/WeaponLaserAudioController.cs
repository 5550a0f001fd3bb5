using Zorvel.Data;

namespace Zorvel.Services.Audio;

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
