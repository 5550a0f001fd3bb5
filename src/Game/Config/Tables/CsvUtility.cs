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
