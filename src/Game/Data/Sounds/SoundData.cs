namespace Zorvel.Data;

/// <summary>How the game plays one of its sounds.</summary>
public sealed class SoundData
{
    /// <summary>The name by which it is asked for.</summary>
    public required string Type { get; init; }

    /// <summary>The name of the recipe or tune; several sounds may share one.</summary>
    public required string AudioClip { get; init; }

    /// <summary>Where it is heard if nobody says otherwise.</summary>
    public MixerType Mixer { get; init; } = MixerType.SFX;

    /// <summary>1 is as loud as the clip was made. Whoever plays the sound at another volume changes it for good.</summary>
    public float Volume { get; set; } = 1;

    public ExtraSoundData Extra { get; init; } = new();
}
