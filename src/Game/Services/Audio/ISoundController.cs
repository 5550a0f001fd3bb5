namespace Zorvel.Services.Audio;

/// <summary>One sound in the hands of whoever plays it.</summary>
public interface ISoundController
{
    /// <summary>1 is as loud as the sound is meant to be.</summary>
    float Volume { get; set; }
}
