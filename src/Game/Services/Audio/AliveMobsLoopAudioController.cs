/*
 * Counts the living enemies per sound, so that one loop serves them all: the first add starts it
 * and the last removal stops it. Each add needs one matching removal.
 */
using Zorvel.Data;

namespace Zorvel.Services.Audio;

/// <summary>Keeps a sound going for each kind of enemy as long as one of the kind lives.</summary>
public sealed class AliveMobsLoopAudioController(IAudioService audioService)
{
    private readonly Dictionary<SoundType, int> _soundTypeActiveCount = [];

    public void AddSoundType(SoundType soundType)
    {
        if (soundType == SoundType.None)
            return;
        var count = _soundTypeActiveCount.GetValueOrDefault(soundType);
        if (count == 0)
            audioService.PlaySound(soundType, loop: true);
        _soundTypeActiveCount[soundType] = count + 1;
    }

    public void RemoveSoundType(SoundType soundType)
    {
        var count = _soundTypeActiveCount.GetValueOrDefault(soundType);
        // Unmatched removals, and None, which is never counted, end here, so counts stay at zero
        // or above.
        if (count == 0)
            return;
        _soundTypeActiveCount[soundType] = count - 1;
        if (count == 1)
            audioService.TryStopSound(soundType);
    }
}
