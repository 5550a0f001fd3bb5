namespace Zorvel.Data;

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
