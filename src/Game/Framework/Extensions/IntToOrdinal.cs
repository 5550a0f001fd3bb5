namespace Zorvel.Framework.Extensions;

public static class IntToOrdinal
{
    /// <summary>1st, 2nd, 3rd, 4th…; numbers below 1 stay plain.</summary>
    public static string AddOrdinal(this int num) => (num % 100, num % 10) switch
    {
        _ when num <= 0 => $"{num}",
        (11 or 12 or 13, _) => $"{num}th",
        (_, 1) => $"{num}st",
        (_, 2) => $"{num}nd",
        (_, 3) => $"{num}rd",
        _ => $"{num}th",
    };
}
