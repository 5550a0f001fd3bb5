/*
 * Stands in for the audio service and writes the names of sounds to two lists in the order of the
 * calls, so a test can compare them as strings. Starting, overlapping and unpausing go to Played,
 * and TryStopSound goes to Stopped. Pausing, soft stops, volume and filters leave no trace.
 */
using Zorvel.Data;
using Zorvel.Services.Audio;

namespace Zorvel.Tests.Gameplay;

/// <summary>Notes what would be heard.</summary>
internal sealed class QuietAudio : IAudioService
{
    public List<string> Played { get; } = [];

    public List<string> Stopped { get; } = [];

    /// <summary>
    /// Made on the first read and kept after that. It gets this object as its audio service, so the
    /// sounds it asks for land in the same lists.
    /// </summary>
    public AliveMobsLoopAudioController AliveMobsLoopAudioController => field ??= new AliveMobsLoopAudioController(this);

    public Node? Tower { get; set; }

    /// <summary>
    /// SoundType.None means no sound and is left out; delay, loop, mixer, volume and place are not
    /// noted.
    /// </summary>
    public void PlaySound(Enum sound, float delay, bool loop, MixerType? mixerType, float? volume, Node? at)
    {
        if (!sound.Equals(SoundType.None))
            Played.Add(sound.ToString());
    }

    /// <summary>
    /// Noted whether or not the sound was played before.
    /// </summary>
    public void TryStopSound(Enum sound) => Stopped.Add(sound.ToString());

    public void OverlapSound(Enum soundType, float startCutoffDuration, float delay, float fadeOutDuration, int overlapLowpassValue) =>
        Played.Add(soundType.ToString());

    public void UnpauseMusic(MusicSoundType soundType) => Played.Add(soundType.ToString());

    public void PlayThemeMusic(MusicSoundType soundType, bool isLocalAsset, bool needFade) => Played.Add(soundType.ToString());

    public void PlayMainMenuMusic() => Played.Add(nameof(MusicSoundType.MainMenu));

    public void PlayAdditionalLevelAmbient(SoundType soundType, float delayBetweenSounds) => Played.Add(soundType.ToString());

    public Task PauseThemeMusic() => Task.CompletedTask;

    public Task PauseMainMenuMusic() => Task.CompletedTask;

    public void Initialize() { }
    public void TrySoftStopSound(Enum sound) { }
    public void StopFirstAddedSound(Enum sound) { }
    public void PauseMusic() { }
    public void UpdateMusicVolume(bool inGameState) { }
    public void StopAdditionalLevelAmbient() { }
    public void PopupFilterSounds() { }
    public void PopupDisableFilter() { }
}
