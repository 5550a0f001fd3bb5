using Zorvel.Data;

namespace Zorvel.Services.Audio;

/// <summary>Plays every sound of the game, at its own pace however fast the game runs.</summary>
public interface IAudioService
{
    /// <summary>None where nothing is heard.</summary>
    AliveMobsLoopAudioController AliveMobsLoopAudioController { get; }

    /// <summary>Its weapons are heard from there unless they say otherwise.</summary>
    Node? Tower { get; set; }

    /// <summary>Loads the sounds and applies the player's switches, now and whenever he turns them.</summary>
    void Initialize();

    /// <param name="sound">A value whose name is that of the sound.</param>
    /// <param name="delay">Seconds; the sound's own delay if 0.</param>
    /// <param name="mixerType">The sound's own group if none is given.</param>
    /// <param name="volume">Stays the sound's volume from now on.</param>
    /// <param name="at">What in the world makes it: it is heard from there. Sounds of the screen have none and lie in the middle.</param>
    void PlaySound(Enum sound, float delay = 0, bool loop = false, MixerType? mixerType = null, float? volume = null, Node? at = null);

    /// <summary>Ends every play of a sound at once.</summary>
    void TryStopSound(Enum sound);

    /// <summary>Silences every play of a sound; each still counts as playing until its end.</summary>
    void TrySoftStopSound(Enum sound);

    /// <summary>Ends the oldest play of a sound.</summary>
    void StopFirstAddedSound(Enum sound);

    void PauseMusic();

    /// <summary>Goes on with the air of a level, or begins it.</summary>
    void UnpauseMusic(MusicSoundType soundType);

    /// <summary>The air of a level is louder in battle than in menus.</summary>
    void UpdateMusicVolume(bool inGameState);

    /// <summary>Plays a sound again and again, with a pause after each time.</summary>
    void PlayAdditionalLevelAmbient(SoundType soundType, float delayBetweenSounds);

    void StopAdditionalLevelAmbient();

    /// <summary>Plays a theme in place of the present one, or goes on with it where it was paused.</summary>
    /// <param name="isLocalAsset">The theme did not come with the level and is loaded now.</param>
    void PlayThemeMusic(MusicSoundType soundType, bool isLocalAsset = false, bool needFade = true);

    /// <summary>Ends when the theme has faded away.</summary>
    Task PauseThemeMusic();

    void PlayMainMenuMusic();

    /// <summary>Ends when the music has faded away.</summary>
    Task PauseMainMenuMusic();

    /// <summary>Plays a sound clear above everything else, which goes dull for a while.</summary>
    /// <param name="startCutoffDuration">Seconds in which the rest goes dull.</param>
    /// <param name="delay">Seconds for which it stays so.</param>
    /// <param name="fadeOutDuration">Seconds in which it clears up again.</param>
    /// <param name="overlapLowpassValue">What is left of the rest, in hertz.</param>
    void OverlapSound(Enum soundType, float startCutoffDuration, float delay, float fadeOutDuration, int overlapLowpassValue);

    /// <summary>A popup came up: weapons fall silent and the rest goes dull.</summary>
    void PopupFilterSounds();

    void PopupDisableFilter();
}

/// <summary>For those who steer a sound while it plays.</summary>
public interface IAudioServiceUtility
{
    /// <summary>An endless sound that is silent until its volume is raised.</summary>
    ISoundController RentLoopSoundController(Enum sound);
}

/// <summary>One sound in the hands of whoever plays it.</summary>
public interface ISoundController
{
    /// <summary>1 is as loud as the sound is meant to be.</summary>
    float Volume { get; set; }
}
