using System.Globalization;
using Newtonsoft.Json;

namespace Zorvel.Config.Tables;

/// <summary>Reads the designers' tables: a row of headers, then rows whose cells go by header.</summary>
public static class CsvUtility
{
    public static CsvOptions Configuration() => new() { TrimCells = true, SkipBlankLines = true };

    /// <summary>The cells of a row by header, without the columns kept for remarks.</summary>
    public static Dictionary<string, string> RawData(IReadOnlyList<string> record, IReadOnlyList<string> headers)
    {
        var raw = new Dictionary<string, string>();
        for (var column = 0; column < headers.Count; column++)
        {
            var header = headers[column];
            if (header is "" or "||" or "NOTES")
                continue;
            if (column >= record.Count)
                throw new FormatException($"The row ends before column {header}.");
            if (!raw.TryAdd(header, record[column]))
                throw new FormatException($"Two columns are headed {header}.");
        }

        return raw;
    }

    /// <summary>The cell under a header; a missing column is logged and reads as an empty cell.</summary>
    public static string GetValue(string field, IReadOnlyDictionary<string, string> raw)
    {
        if (raw.TryGetValue(field, out var value))
            return value;

        World.CurrentOrNone?.Log.Error($"Not found value from key: {field}");
        return "";
    }
}

/// <summary>
/// Turns table cells into values. An empty cell gives the type's default;
/// a cell of the wrong form fails, so that a typing error never becomes a zero.
/// </summary>
public static class ParseExtension
{
    public static int TryParseToInt(this string? cell) =>
        string.IsNullOrEmpty(cell) || cell == "-" ? 0 : int.Parse(WithoutBlanks(cell), CultureInfo.InvariantCulture);

    public static long TryParseToLong(this string? cell) =>
        string.IsNullOrEmpty(cell) ? 0 : long.Parse(WithoutBlanks(cell), CultureInfo.InvariantCulture);

    public static float TryParseToFloat(this string? cell) =>
        string.IsNullOrEmpty(cell) ? 0 : float.Parse(WithPoint(cell), NumberStyles.Float, CultureInfo.InvariantCulture);

    public static decimal TryParseToDecimal(this string? cell) =>
        string.IsNullOrEmpty(cell) ? 0 : decimal.Parse(WithPoint(cell), NumberStyles.Float, CultureInfo.InvariantCulture);

    public static bool TryParseToBool(this string? cell) =>
        !string.IsNullOrEmpty(cell) && bool.Parse(WithoutBlanks(cell));

    public static string[]? TryParseToStringArray(this string? cell) =>
        string.IsNullOrEmpty(cell)
            ? null
            : [.. cell.Trim('[', ']').Split(',', StringSplitOptions.RemoveEmptyEntries).Select(piece => piece.Trim())];

    public static T? TryParseToJson<T>(this string? cell) =>
        string.IsNullOrEmpty(cell) ? default : JsonConvert.DeserializeObject<T>(cell);

    private static string WithoutBlanks(string cell) => string.Concat(cell.Where(letter => !char.IsWhiteSpace(letter)));

    private static string WithPoint(string cell) => cell.Replace(',', '.');
}
