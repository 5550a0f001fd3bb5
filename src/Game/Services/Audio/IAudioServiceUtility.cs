namespace Zorvel.Services.Audio;

/// <summary>For those who steer a sound while it plays.</summary>
public interface IAudioServiceUtility
{
    /// <summary>An endless sound that is silent until its volume is raised.</summary>
    ISoundController RentLoopSoundController(Enum sound);
}
