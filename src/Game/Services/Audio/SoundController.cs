namespace Zorvel.Services.Audio;

/// <summary>A sound from its request on, also while its clip is still being loaded.</summary>
internal sealed class SoundController(string sound, bool loop, float volume) : ISoundController
{
    private Voice? _voice;
    private bool _isStopped;

    public string Sound => sound;

    public bool Loop => loop;

    public bool IsOver => _isStopped || _voice is { IsOver: true };

    public float Volume
    {
        get => volume;
        set
        {
            volume = value;
            if (_voice != null)
                _voice.Volume = value;
        }
    }

    public void Stop()
    {
        _isStopped = true;
        _voice?.Stop();
    }

    public async Task Play(World world, MixerGroup? group, float delay)
    {
        var clip = await world.Assets.Load<SoundClip>(sound);
        if (!_isStopped)
            _voice = world.Audio.Mixer.Play(clip, group, volume, loop, delay);
    }
}
