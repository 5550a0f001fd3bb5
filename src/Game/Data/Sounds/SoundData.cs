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

/// <summary>What happens when a sound is asked for again and again.</summary>
public sealed record ExtraSoundData
{
    /// <summary>Seconds before it begins.</summary>
    public float Delay { get; init; }

    /// <summary>Whether <see cref="MaxCount"/> counts.</summary>
    public bool LimitCount { get; init; }

    /// <summary>While so many play, further ones are left out.</summary>
    public int MaxCount { get; init; }

    /// <summary>Seconds after the end of the clip in which it still counts as playing.</summary>
    public float DelayAfter { get; init; }

    /// <summary>A new one silences the older ones.</summary>
    public bool MuteSame { get; init; }

    /// <summary>One that follows another within so many seconds takes the clip's next take, so that they climb a scale. 0 for takes at random.</summary>
    public float ClimbTime { get; init; }
}

/// <summary>The group of the mixer through which a sound is heard.</summary>
public enum MixerType
{
    Music = 0,
    SFX = 1,
    UI = 2,
    Weapons = 3,
    Skills = 4,
    Overlap = 5,
}
