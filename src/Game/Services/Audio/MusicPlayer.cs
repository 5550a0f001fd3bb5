using Zorvel.Data;

namespace Zorvel.Services.Audio;

/// <summary>Plays one tune at a time, and can go on with it where it was paused.</summary>
internal sealed class MusicPlayer(World world, SoundConfigProvider sounds, MixerGroup group)
{
    private SoundController? _music;

    public MusicSoundType CurrentMusicType { get; private set; }

    public bool IsPaused => _music is { IsPaused: true };

    /// <summary>Puts a tune in the place of the present one. One that the game lacks changes nothing.</summary>
    /// <param name="mustLoad">Nobody else loads it; it is heard as soon as it is there.</param>
    /// <param name="fade">Seconds.</param>
    public void Play(MusicSoundType type, bool mustLoad = false, float fade = 0)
    {
        if (sounds.Get(type) is not { } sound)
            return;
        if (mustLoad)
            world.Audio.Load(sound.AudioClip).Forget();
        _music?.Stop();
        _music = new SoundController(world, sound, group, sound.Extra.Delay, loop: true);
        CurrentMusicType = type;
        if (fade == 0)
            return;
        _music.Volume = 0;
        _music.FadeIn(fade);
    }

    public void Pause() => _music?.Pause();

    public void Unpause() => _music?.Unpause();

    public void FadeIn(float seconds) => _music?.FadeIn(seconds);

    /// <summary>Ends when the tune is paused, or was asked to go on meanwhile.</summary>
    public Task FadeOut(float seconds) => _music?.FadeOut(seconds) ?? Task.CompletedTask;
}
