using Zorvel.Data;

namespace Zorvel.Services.Audio;

/// <summary>Keeps a sound going for each kind of enemy as long as one of the kind lives.</summary>
public interface IAliveMobsLoopAudioController
{
    void AddSoundType(SoundType soundType);

    void RemoveSoundType(SoundType soundType);
}
