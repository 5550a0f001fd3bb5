/*
 * Replaces the audio service with a list: sounds are noted in call order without delay, loop or
 * volume, and stopping one removes nothing.
 */
using Zorvel.Services.Audio;

namespace Zorvel.Tests.Services;

/// <summary>Remembers what was to be heard.</summary>
public sealed class SilentAudio : IAudioService
{
    public List<Enum> Played { get; } = [];

    public void Initialize()
    {
    }

    public void PlaySound(Enum sound, float delay = 0, bool loop = false, MixerType mixerType = MixerType.SFX, float? volume = null) =>
        Played.Add(sound);

    public void TryStopSound(Enum sound)
    {
    }
}
