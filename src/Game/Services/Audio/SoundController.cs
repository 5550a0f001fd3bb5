using Zorvel.Data;

namespace Zorvel.Services.Audio;

/// <summary>One play of a sound, from its request to its end. It is never used for another, so nothing that waits for its end can meet a later one.</summary>
internal sealed class SoundController : ISoundController
{
    private const float SoftStopTime = 0.025f;

    private readonly World _world;
    private readonly Voice _voice;
    private readonly float _end;
    private bool _isStopped;
    private Tween? _fade;

    /// <param name="delay">Seconds until it begins.</param>
    /// <param name="take">One of the clip's takes; one at random if none is given.</param>
    public SoundController(World world, SoundData sound, MixerGroup group, float delay = 0, bool loop = false, int? take = null)
    {
        (_world, Sound) = (world, sound);
        var clip = world.Audio[sound.AudioClip];
        _voice = world.Audio.Mixer.Play(clip, group, sound.Volume, loop, delay, take);
        _end = loop ? float.PositiveInfinity : world.Clock.RealTime + delay + clip.Length + sound.Extra.DelayAfter;
    }

    public SoundData Sound { get; }

    /// <summary>A sound lasts as long as it was made, however fast the game runs.</summary>
    public bool IsOver => _isStopped || _world.Clock.RealTime >= _end;

    /// <summary>Also while it fades out for it.</summary>
    public bool IsPaused { get; private set; }

    public float Volume
    {
        get;
        set
        {
            field = value;
            _voice.Volume = value * Sound.Volume;
        }
    } = 1;

    public void Stop()
    {
        _isStopped = true;
        _fade?.Kill();
        _voice.Stop();
    }

    /// <summary>Dies away, but keeps its place until its end.</summary>
    public void SoftStop() => Fade(0, SoftStopTime).OnDone(_voice.Stop);

    public void Pause() => _voice.IsPaused = IsPaused = true;

    public void Unpause() => _voice.IsPaused = IsPaused = false;

    /// <summary>Swells from where it is, and goes on if it was paused.</summary>
    public void FadeIn(float seconds)
    {
        Unpause();
        Fade(1, seconds);
    }

    /// <summary>Pauses at the end, unless the sound was asked to go on meanwhile.</summary>
    public async Task FadeOut(float seconds)
    {
        IsPaused = true;
        await Fade(0, seconds).OnDone(Pause);
    }

    private Tween Fade(float to, float seconds)
    {
        _fade?.Kill();
        return _fade = _world.Tweens.To(this, static sound => sound.Volume, static (sound, volume) => sound.Volume = volume, to, seconds).InRealTime();
    }
}
