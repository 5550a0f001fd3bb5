namespace Engine.Tests.Data;

public class CsvReaderTests
{
    private static readonly CsvOptions Tidy = new() { TrimCells = true, SkipBlankLines = true };

    [Theory]
    [InlineData("a,b\r\nc,d", "1:a|b 2:c|d")]
    [InlineData("a,b\n", "1:a|b")]
    [InlineData(",\n,x", "1:| 2:|x")]
    [InlineData("\uFEFFa,b", "1:a|b")]
    [InlineData("\"1,5\",\"say \"\"hi\"\"\",\"\"", "1:1,5|say \"hi\"|")]
    [InlineData("\"two\nlines\",b\nc", "1:two\nlines|b 3:c")]
    [InlineData("\n a , \" b \" ,c\n  \nd", "2:a| b |c 4:d")]
    [InlineData("", "")]
    public void Rows_keep_their_cells_and_lines(string text, string expected)
    {
        var rows = CsvReader.Read(text, Tidy).Select(row => $"{row.Line}:{string.Join('|', row.Cells)}");

        Assert.Equal(expected, string.Join(' ', rows));
    }

    [Fact]
    public void Blanks_and_blank_lines_stay_unless_asked_otherwise()
    {
        var rows = CsvReader.Read("a ; b\n\nc", new CsvOptions { Delimiter = ';' });

        Assert.Equal([["a ", " b"], [""], ["c"]], rows.Select(row => row.Cells));
    }

    [Theory]
    [InlineData("a\n\"b,c\nd", "line 2")]
    [InlineData("\"a\"b", "line 1")]
    public void Broken_quotes_are_named_with_their_line(string text, string place)
    {
        var error = Assert.Throws<FormatException>(() => CsvReader.Read(text).ToList());

        Assert.Contains(place, error.Message);
    }
}
