/*
 * Parses single cells independently of the machine's culture, for SheetRow and ParameterSheet.
 * Failures leave as exceptions, and SheetRow.Parse turns format, overflow and JSON errors into
 * fatal flaws with their row and column.
 */
using System.Globalization;
using Newtonsoft.Json;

namespace Zorvel.Config.Tables;

/// <summary>
/// Turns table cells into values. An empty cell gives the type's default;
/// a cell of the wrong form fails, so that a typing error never becomes a zero.
/// </summary>
public static class ParseExtension
{
    /// <summary>
    /// A lone dash means 0 here, but not in the long, float or decimal parsers, where it throws.
    /// </summary>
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

    /// <summary>
    /// '[a, b,]' gives 'a' and 'b', and '[]' an empty array; only an empty cell gives null.
    /// </summary>
    public static string[]? TryParseToStringArray(this string? cell) =>
        string.IsNullOrEmpty(cell)
            ? null
            : [.. cell.Trim('[', ']').Split(',', StringSplitOptions.RemoveEmptyEntries).Select(piece => piece.Trim())];

    public static T? TryParseToJson<T>(this string? cell) =>
        string.IsNullOrEmpty(cell) ? default : JsonConvert.DeserializeObject<T>(cell);

    private static string WithoutBlanks(string cell) => string.Concat(cell.Where(letter => !char.IsWhiteSpace(letter)));

    /// <summary>
    /// A comma is a decimal point, never a thousands separator: '1,5' is 1.5, and '1,234.5' fails
    /// with two points.
    /// </summary>
    private static string WithPoint(string cell) => cell.Replace(',', '.');
}
