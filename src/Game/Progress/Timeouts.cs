using System.Globalization;

namespace Zorvel.Progress;

/// <summary>Points in time that outlast the game, such as the end of a rest.</summary>
public static class Timeouts
{
    /// <summary>Long past for an unknown key.</summary>
    public static DateTime GetTimeout(this Storage storage, string key) =>
        storage.Has(key) ? ConvertToDateTime(storage.GetText(key)) : DateTime.MinValue;

    public static void SetTimeout(this Storage storage, string key, DateTime timeout) =>
        storage.Set(key, ConvertToBinaryString(timeout));

    /// <summary>The form in which saved games hold a time.</summary>
    public static string ConvertToBinaryString(DateTime time) => time.ToBinary().ToString(CultureInfo.InvariantCulture);

    /// <summary>A text that is no time counts as long past.</summary>
    public static DateTime ConvertToDateTime(string text)
    {
        try
        {
            return long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var binary)
                ? DateTime.FromBinary(binary)
                : DateTime.MinValue;
        }
        catch (ArgumentException)
        {
            return DateTime.MinValue;
        }
    }
}
