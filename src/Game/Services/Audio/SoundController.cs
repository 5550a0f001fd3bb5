using Zorvel.Data;

namespace Zorvel.Services.Audio;

/// <summary>One play of a sound, from its request to its end. It is never used for another, so nothing that waits for its end can meet a later one.</summary>
internal sealed class SoundController : ISoundController
{
    private const float SoftStopTime = 0.025f;

    /// <summary>What is at the edge of the window, or beyond it, is heard half from that side.</summary>
    private const float SideOfEdge = 0.5f;

    private readonly World _world;
    private readonly Voice _voice;
    private readonly float _end;
    private bool _isStopped;
    private Tween? _fade;

    /// <param name="delay">Seconds until it begins.</param>
    /// <param name="take">One of the clip's takes; one at random if none is given.</param>
    /// <param name="place">What makes it; it is heard from the middle if that is nothing in the world.</param>
    public SoundController(
        World world, SoundData sound, MixerGroup group, float delay = 0, bool loop = false, int? take = null, Node? place = null)
    {
        (_world, Sound, Place) = (world, sound, place);
        var clip = world.Audio[sound.AudioClip];
        _voice = world.Audio.Mixer.Play(clip, group, sound.Volume, loop, delay, take, Side);
        _end = loop ? float.PositiveInfinity : world.Clock.RealTime + delay + clip.Length + sound.Extra.DelayAfter;
    }

    public SoundData Sound { get; }

    /// <summary>What makes it.</summary>
    public Node? Place { get; set; }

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

    private float Side => Place != null && _world.Cameras.Main?.Seen is { } seen
        ? SideOfEdge * Math.Clamp(2 * (Place.Position.X - seen.Left) / seen.Width - 1, -1, 1)
        : 0;

    /// <summary>An endless sound goes along with what makes it; short ones stay where they began.</summary>
    public void Follow()
    {
        if (_voice.Loop && Place is { IsGone: false })
            _voice.Side = Side;
    }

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
