using Zorvel.Services.Audio;

namespace Zorvel.Tests.Gameplay;

/// <summary>Notes what would be heard.</summary>
internal sealed class QuietAudio : IAudioService
{
    public List<string> Played { get; } = [];

    public void Initialize()
    {
    }

    public void PlaySound(Enum sound, float delay, bool loop, MixerType mixerType, float? volume) => Played.Add(sound.ToString());

    public void PopupFilterSounds()
    {
    }

    public void PopupDisableFilter()
    {
    }

    public void TryStopSound(Enum sound)
    {
    }
}
