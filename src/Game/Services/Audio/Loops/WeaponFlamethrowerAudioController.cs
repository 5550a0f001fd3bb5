using Zorvel.Data;

namespace Zorvel.Services.Audio;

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
