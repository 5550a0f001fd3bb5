namespace Zorvel.Services.Audio;

public sealed class AudioService(World world) : IAudioService
{
    private readonly List<Voice> _voices = [];

    public void Initialize()
    {
    }

    public void PlaySound(Enum sound, float delay, bool loop, MixerType mixerType, float? volume) =>
        Play($"{sound}", delay, loop, mixerType, volume ?? 1).Forget();

    public void TryStopSound(Enum sound)
    {
        foreach (var voice in _voices.Where(voice => voice.Clip.Name == $"{sound}"))
            voice.Stop();
    }

    private async Task Play(string sound, float delay, bool loop, MixerType mixerType, float volume)
    {
        var clip = await world.Assets.Load<SoundClip>(sound);
        _voices.RemoveAll(static voice => voice.IsOver);
        _voices.Add(world.Audio.Mixer.Play(clip, GroupOf(mixerType), volume, loop, delay));
    }

    private MixerGroup? GroupOf(MixerType mixerType) =>
        world.Audio.Mixer.Groups.FirstOrDefault(group => group.Path.EndsWith($"/{mixerType}", StringComparison.Ordinal));
}
