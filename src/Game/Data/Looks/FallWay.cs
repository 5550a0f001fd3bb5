namespace Zorvel.Data;

/// <summary>How an enemy goes.</summary>
public enum FallWay
{
    Back,
    Nose,

    /// <summary>Right over, with its legs in the air.</summary>
    Flip,

    /// <summary>Tumbles out of the air.</summary>
    Crash,

    /// <summary>Sinks where it is.</summary>
    Slump,

    /// <summary>Whizzes off like a balloon that is let go.</summary>
    Deflate,
}
