using Zorvel.Framework.Logging;

namespace Zorvel.Services.Audio;

public sealed class AudioService(World world) : IAudioService
{
    public void Initialize()
    {
    }

    public void PlaySound(Enum sound, float delay, bool loop, MixerType mixerType, float? volume) =>
        Play(sound.ToString(), delay, loop, mixerType, volume ?? 1).Forget();

    private async Task Play(string sound, float delay, bool loop, MixerType mixerType, float volume)
    {
        var clip = await world.Assets.Load<SoundClip>(sound);
        world.Audio.Mixer.Play(clip, GroupOf(mixerType), volume, loop, delay);
        Log.Audio.Verbose("Sound {0}", sound);
    }

    private MixerGroup? GroupOf(MixerType mixerType) =>
        world.Audio.Mixer.Groups.FirstOrDefault(group => group.Path.EndsWith($"/{mixerType}", StringComparison.Ordinal));

    public void TryStopSound(Enum sound)
    {
    }
}
