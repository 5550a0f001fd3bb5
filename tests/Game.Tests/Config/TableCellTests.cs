/*
 * Fixes how the text of a table cell becomes a value and how a row is matched to its headers.
 * Empty cells and dashes are tolerated where the sheets use them, while text of the wrong form
 * throws, so that a typing error does not turn into a silent zero.
 */
using Zorvel.Config.Tables;

namespace Zorvel.Tests.Config;

public class TableCellTests
{
    /// <summary>
    /// Spaces inside numbers and flags are ignored, and a comma may serve as the decimal mark.
    /// </summary>
    [Fact]
    public void A_cell_gives_its_value()
    {
        Assert.Equal(1000, "1 000".TryParseToInt());
        Assert.Equal(-5, "-5".TryParseToInt());
        Assert.Equal(0, "-".TryParseToInt());
        Assert.Equal(0, ((string?)null).TryParseToInt());
        Assert.Equal(12_000_000_000, "12 000 000 000".TryParseToLong());
        Assert.Equal(0.25f, "0,25".TryParseToFloat());
        Assert.Equal(4.99m, "4.99".TryParseToDecimal());
        Assert.True("t RUE".TryParseToBool());
        Assert.False("".TryParseToBool());
        // The blank between two commas is kept as an empty entry, but nothing at all between them
        // is dropped.
        Assert.Equal(["a", "", "b", "c"], "[a, ,b,,c]".TryParseToStringArray()!);
        Assert.Null("".TryParseToStringArray());
        Assert.Equal([1, 2], "[1, 2]".TryParseToJson<List<int>>()!);
    }

    [Fact]
    public void A_cell_of_the_wrong_form_fails()
    {
        Assert.Throws<FormatException>(() => "1.5".TryParseToInt());
        // The dash counts as zero for an int, but not for a long.
        Assert.Throws<FormatException>(() => "-".TryParseToLong());
        Assert.Throws<FormatException>(() => "1.000,5".TryParseToFloat());
        Assert.Throws<FormatException>(() => "yes".TryParseToBool());
        Assert.Throws<OverflowException>(() => "3000000000".TryParseToInt());
    }

    /// <summary>
    /// Columns headed "||" or "NOTES" are left out. A row shorter than its header fails, and so
    /// does a header that occurs twice, since one value would hide the other.
    /// </summary>
    [Fact]
    public void Cells_go_by_header_and_remarks_are_left_out()
    {
        var raw = CsvUtility.RawData(["x", "y", "z", "1"], ["NAME", "||", "NOTES", "VALUE"]);

        Assert.Equal(new Dictionary<string, string> { ["NAME"] = "x", ["VALUE"] = "1" }, raw);
        Assert.Throws<FormatException>(() => CsvUtility.RawData(["x"], ["NAME", "VALUE"]));
        Assert.Throws<FormatException>(() => CsvUtility.RawData(["x", "y"], ["NAME", "NAME"]));
    }

    [Fact]
    public void A_missing_column_is_logged_and_empty()
    {
        using var world = new World();
        var log = new List<string>();
        world.Log.Written += line => log.Add(line.Text);

        // The lookup is case-sensitive, so "name" misses "NAME" and yields an empty text with a
        // log line instead of an exception.
        Assert.Equal("", CsvUtility.GetValue("name", new Dictionary<string, string> { ["NAME"] = "x" }));
        Assert.Equal(["Not found value from key: name"], log);
    }
}
