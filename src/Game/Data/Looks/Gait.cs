namespace Zorvel.Data;

/// <summary>How an enemy gets along; those on legs come first.</summary>
public enum Gait
{
    /// <summary>Lurches, and drags a leg.</summary>
    Shamble,
    March,
    Waddle,
    Plod,
    Skip,
    Run,
    Scuttle,
    Trot,
    Gallop,
    Hop,
    Crawl,
    Slide,
    Roll,
    Hover,
    Flap,
    Hang,
}
