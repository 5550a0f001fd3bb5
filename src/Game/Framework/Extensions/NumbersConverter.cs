using System.Globalization;

namespace Zorvel.Framework.Extensions;

/// <summary>Shortens large numbers as the whole game shows them: 1.5K, 20M.</summary>
public static class NumbersConverter
{
    private static readonly (float From, string Letter)[] Units = [(1e15f, "Q"), (1e12f, "T"), (1e9f, "B"), (1e6f, "M"), (1e3f, "K")];

    public static string Convert(float number)
    {
        foreach (var (from, letter) in Units)
        {
            if (number >= from)
                return Shorten(Math.Min(number, float.MaxValue) / from) + letter;
        }
        return float.IsNaN(number) ? "0" : ((int)number).ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>Seven digits are all that a float really has.</summary>
    private static string Shorten(float number) =>
        Math.Round(decimal.Parse(number.ToString("G7", CultureInfo.InvariantCulture), NumberStyles.Float, CultureInfo.InvariantCulture),
            1, MidpointRounding.AwayFromZero).ToString("0.#", CultureInfo.InvariantCulture);
}

public static class NumberConvertExtensions
{
    /// <summary>What is too large becomes the largest number there is.</summary>
    public static int ConvertLongToInt(this long value) => unchecked((int)Math.Min(value, int.MaxValue));
}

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

public static class MathExtensions
{
    /// <summary>Carries a value from one range over to another. Values outside stay outside.</summary>
    public static float GetClampedValueFromZeroToOne(
        this float originalValue, float minOriginalRange, float maxOriginalRange, float minNewRange, float maxNewRange) =>
        (originalValue - minOriginalRange) * (maxNewRange - minNewRange) / (maxOriginalRange - minOriginalRange) + minNewRange;
}
