using Zorvel.Data;
using Zorvel.Services.Audio;

namespace Zorvel.Modes.Story;

/// <summary>Plays what the story's clip calls for.</summary>
public sealed class StorySound : Component
{
    /// <summary>The first battle goes on with it.</summary>
    public const MusicSoundType Theme = MusicSoundType.MusicZombies;

    [Inject] private readonly IAudioService _audioService = null!;

    public void PlayCue(int cue) => _audioService.PlaySound((StoryCue)cue);

    public void PlayTheme() => _audioService.PlayThemeMusic(Theme, needFade: false);

    public void Stop()
    {
        foreach (var cue in Enum.GetValues<StoryCue>())
            _audioService.TryStopSound(cue);
        _audioService.PauseThemeMusic().Forget();
    }
}
