using Zorvel.Data;

namespace Zorvel.Services.Audio;

/// <inheritdoc/>
public sealed class AliveMobsLoopAudioController(IAudioService audioService) : IAliveMobsLoopAudioController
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
        if (count == 0)
            return;
        _soundTypeActiveCount[soundType] = count - 1;
        if (count == 1)
            audioService.TryStopSound(soundType);
    }
}
