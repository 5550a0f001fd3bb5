using Newtonsoft.Json;

namespace Zorvel.Config.Tables;

/// <summary>One row of a sheet. A cell that a column lacks reads as empty, and an empty cell as the type's default.</summary>
public sealed class SheetRow
{
    private readonly Sheet _sheet;
    private readonly IReadOnlyDictionary<string, string> _cells;

    internal SheetRow(Sheet sheet, int line, IReadOnlyDictionary<string, string> cells)
    {
        _sheet = sheet;
        _cells = cells;
        Line = line;
    }

    /// <summary>The line of the text on which the row begins, counted from 1.</summary>
    public int Line { get; }

    /// <summary>By their headers, without remarks.</summary>
    public IReadOnlyDictionary<string, string> Cells => _cells;

    public string Text(string column)
    {
        if (!_cells.ContainsKey(column))
            _sheet.Flaws.Tolerable(1, 1, $"the column {column} is missing");
        return CsvUtility.GetValue(column, _cells);
    }

    public int Int(string column) => Parse(column, ParseExtension.TryParseToInt);

    public long Long(string column) => Parse(column, ParseExtension.TryParseToLong);

    public float Float(string column) => Parse(column, ParseExtension.TryParseToFloat);

    public bool Bool(string column) => Parse(column, ParseExtension.TryParseToBool);

    public T? Json<T>(string column) => Parse(column, ParseExtension.TryParseToJson<T>);

    /// <summary>The numbers of a list such as [1, 3]; none for a dash or an empty cell.</summary>
    public int[]? Numbers(string column) => Parse(column, static cell => cell == "-" ? null : cell.TryParseToJson<int[]>());

    /// <summary>The first two numbers of such a list.</summary>
    public Vector2Int? Range(string column)
    {
        switch (Numbers(column))
        {
            case null:
                return null;
            case [var least, var most, ..]:
                return new Vector2Int(least, most);
            default:
                Fatal(column, "a range is two numbers, such as [1, 3]");
                return null;
        }
    }

    /// <summary>The pieces of a list such as [a, b]; none for an empty cell.</summary>
    public string[] Texts(string column) => Text(column).TryParseToStringArray() ?? [];

    /// <summary>The member that the cell names.</summary>
    public T Member<T>(string column) where T : struct, Enum => Word(column, MemberWords<T>.All);

    /// <summary>The value that the cell's word stands for; any other word fails.</summary>
    public T Word<T>(string column, IReadOnlyDictionary<string, T> words)
    {
        var word = Text(column);
        if (words.TryGetValue(word, out var value))
            return value;
        Fatal(column, Unknown(word, words));
        return default!;
    }

    /// <summary>The value that the cell's word stands for, or the given one for any other word.</summary>
    public T Word<T>(string column, IReadOnlyDictionary<string, T> words, T otherwise)
    {
        var word = Text(column);
        if (words.TryGetValue(word, out var value))
            return value;
        if (word != "")
            Tolerable(column, Unknown(word, words));
        return otherwise;
    }

    public T? Parse<T>(string column, Func<string?, T?> parse)
    {
        var cell = Text(column);
        try
        {
            return parse(cell);
        }
        catch (Exception error) when (error is FormatException or OverflowException or JsonException)
        {
            Fatal(column, $"'{cell}' is no value for {column}: {error.Message}");
            return default;
        }
    }

    public void Tolerable(string column, string reason) => _sheet.Flaws.Tolerable(Line, _sheet.ColumnOf(column), reason);

    public void Fatal(string column, string reason) => _sheet.Flaws.Fatal(Line, _sheet.ColumnOf(column), reason);

    private static string Unknown<T>(string word, IReadOnlyDictionary<string, T> words) =>
        $"'{word}' is no {typeof(T).Name}: {string.Join(", ", words.Keys)}";
}
