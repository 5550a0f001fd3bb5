namespace Zorvel.Config.Tables;

/// <summary>One sheet of a designers' document: a row of headers, then rows whose cells go by header.</summary>
public sealed class Sheet
{
    private readonly IReadOnlyList<string> _headers;

    public Sheet(string csv, SheetFlaws? flaws = null)
    {
        Flaws = flaws ?? new SheetFlaws();
        var records = Cut(csv);
        _headers = records.Count > 0 ? records[0].Cells : [];
        Rows = [.. records.Skip(1).Select(ReadRow).OfType<SheetRow>()];
    }

    public SheetFlaws Flaws { get; }

    public IReadOnlyList<SheetRow> Rows { get; }

    public int LastLine => Rows.Count > 0 ? Rows[^1].Line : 1;

    /// <summary>Where a column stands, counted from 1; 1 for a column that the sheet lacks.</summary>
    public int ColumnOf(string header) => Math.Max(_headers.ToList().IndexOf(header), 0) + 1;

    public List<T> Read<T>(Func<SheetRow, T> read) => [.. Rows.Select(read)];

    private List<CsvRow> Cut(string csv)
    {
        var records = new List<CsvRow>();
        try
        {
            records.AddRange(CsvReader.Read(csv, CsvUtility.Configuration()));
            if (records.Count == 0)
                Flaws.Fatal(1, 1, "the sheet is empty");
        }
        catch (FormatException error)
        {
            Flaws.Fatal(1, 1, error.Message);
        }

        return records;
    }

    private SheetRow? ReadRow(CsvRow record)
    {
        try
        {
            return new SheetRow(this, record.Line, CsvUtility.RawData(record.Cells, _headers));
        }
        catch (FormatException error)
        {
            Flaws.Fatal(record.Line, record.Cells.Count, error.Message);
            return null;
        }
    }
}

/// <summary>
/// Hears of everything that is wrong in a sheet. The running game lives with what it can and gives up the table
/// at the rest; the program that packs the shipped tables overrides both to gather every flaw.
/// </summary>
public class SheetFlaws
{
    /// <summary>Something that reads as an empty cell or is passed over.</summary>
    public virtual void Tolerable(int line, int column, string reason)
    {
    }

    /// <summary>Something that has no value.</summary>
    public virtual void Fatal(int line, int column, string reason) =>
        throw new FormatException($"Row {line}, column {column}: {reason}");
}

/// <summary>The members of an enumeration by their names.</summary>
internal static class MemberWords<T> where T : struct, Enum
{
    public static IReadOnlyDictionary<string, T> All { get; } = Enum.GetValues<T>().ToDictionary(member => $"{member}");
}
