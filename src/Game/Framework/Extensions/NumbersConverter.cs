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
