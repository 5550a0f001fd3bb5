namespace Zorvel.Data;

/// <summary>The two modes that keep their own saved state.</summary>
public enum GameMode
{
    Classic = 0,
    Boss = 1,
}

public static class GameModeExtensions
{
    /// <summary>Picks what belongs to the mode.</summary>
    public static T Choose<T>(this GameMode gameMode, T classic, T boss) => gameMode switch
    {
        GameMode.Classic => classic,
        GameMode.Boss => boss,
        _ => throw new ArgumentOutOfRangeException(nameof(gameMode), gameMode, null),
    };
}

/// <summary>Where bosses fight: in a mode of their own or at the end of each level.</summary>
public enum BossModeType
{
    Classic = 0,
    InLevel = 1,
}
