/*
 * Picks one of two values by game mode; both arguments are evaluated first, and an undefined mode
 * throws.
 */
namespace Zorvel.Data;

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
