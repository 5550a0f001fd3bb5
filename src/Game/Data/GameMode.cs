namespace Zorvel.Data;

/// <summary>The two modes that keep their own saved state.</summary>
public enum GameMode
{
    Classic = 0,
    Boss = 1,
}
