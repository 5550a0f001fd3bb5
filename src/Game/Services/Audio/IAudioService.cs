namespace Zorvel.Services.Audio;

/// <summary>Plays the sounds of the game.</summary>
public interface IAudioService
{
    /// <summary>None where nothing is heard.</summary>
    IAliveMobsLoopAudioController? AliveMobsLoopAudioController => null;

    /// <summary>Makes the players and applies the player's sound switches.</summary>
    void Initialize();

    /// <param name="sound">A value whose name is that of the sound.</param>
    /// <param name="volume">The sound's own if none is given.</param>
    void PlaySound(Enum sound, float delay = 0, bool loop = false, MixerType mixerType = MixerType.SFX, float? volume = null);

    /// <summary>A window stands before the battle: its sounds go dull and its weapons silent.</summary>
    void PopupFilterSounds();

    void PopupDisableFilter();

    /// <summary>Ends every play of a sound at once.</summary>
    void TryStopSound(Enum sound);
}
