namespace Zorvel.Data;

/// <summary>What a part of a figure does by itself.</summary>
public enum Fidget
{
    Spin,

    /// <summary>Turns about its upright axis, as a propeller.</summary>
    Twirl,

    /// <summary>Turns about its level axis, as the key of a toy.</summary>
    Wind,
    Flicker,
    Pulse,
    Bob,
}
