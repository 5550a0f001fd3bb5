using System.Globalization;

namespace Engine;

public static class NumberTexts
{
    /// <summary>Seven digits, as many as a float really has: 0.24, where .NET's own text is 0.24000001.</summary>
    public static string ToShownText(this float number) => number.ToString("G7", CultureInfo.InvariantCulture);
}
