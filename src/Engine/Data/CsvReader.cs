using System.Text;

namespace Engine;

/// <summary>
/// Reads CSV as RFC 4180 has it: a cell in quotes may hold delimiters, line breaks and doubled quotes.
/// </summary>
public sealed class CsvReader
{
    private const char Quote = '"';

    private readonly string _text;
    private readonly CsvOptions _options;
    private readonly StringBuilder _cell = new();
    private int _position;
    private int _line = 1;

    private CsvReader(string text, CsvOptions options)
    {
        _text = text;
        _options = options;
        if (text.StartsWith('\uFEFF'))
            _position = 1;
    }

    private bool AtEnd => _position == _text.Length;

    private bool AtLineEnd => AtEnd || _text[_position] is '\r' or '\n';

    private bool AtDelimiter => !AtEnd && _text[_position] == _options.Delimiter;

    public static IEnumerable<CsvRow> Read(string text, CsvOptions? options = null) =>
        new CsvReader(text, options ?? new CsvOptions()).Rows();

    private IEnumerable<CsvRow> Rows()
    {
        while (!AtEnd)
        {
            var start = _position;
            var row = new CsvRow(_line, ReadCells());
            var blank = string.IsNullOrWhiteSpace(_text[start.._position]);
            SkipLineEnd();
            if (!blank || !_options.SkipBlankLines)
                yield return row;
        }
    }

    private List<string> ReadCells()
    {
        var cells = new List<string> { ReadCell() };
        while (AtDelimiter)
        {
            _position++;
            cells.Add(ReadCell());
        }

        return cells;
    }

    private string ReadCell()
    {
        _cell.Clear();
        SkipBlanks();
        if (!AtEnd && _text[_position] == Quote)
            return ReadQuoted();

        while (!AtDelimiter && !AtLineEnd)
            _cell.Append(_text[_position++]);
        return _options.TrimCells ? _cell.ToString().TrimEnd() : _cell.ToString();
    }

    private string ReadQuoted()
    {
        var line = _line;
        for (_position++; !AtEnd; _position++)
        {
            var letter = _text[_position];
            if (letter == Quote && !IsDoubled())
                return EndQuoted();
            if (letter == '\n')
                _line++;
            _cell.Append(letter);
        }

        throw new FormatException($"The quote opened on line {line} is never closed.");
    }

    /// <summary>Steps over the first of two quotes, which stand for one.</summary>
    private bool IsDoubled()
    {
        if (_position + 1 == _text.Length || _text[_position + 1] != Quote)
            return false;
        _position++;
        return true;
    }

    private string EndQuoted()
    {
        _position++;
        SkipBlanks();
        return AtDelimiter || AtLineEnd
            ? _cell.ToString()
            : throw new FormatException($"Text follows a closed quote on line {_line}.");
    }

    private void SkipBlanks()
    {
        while (_options.TrimCells && !AtDelimiter && !AtLineEnd && char.IsWhiteSpace(_text[_position]))
            _position++;
    }

    private void SkipLineEnd()
    {
        if (AtEnd)
            return;
        if (_text[_position++] == '\r' && !AtEnd && _text[_position] == '\n')
            _position++;
        _line++;
    }
}

/// <summary>How a CSV text is cut into rows and cells.</summary>
public sealed record CsvOptions
{
    public char Delimiter { get; init; } = ',';

    /// <summary>Drops white space around every cell; what stands in quotes is kept.</summary>
    public bool TrimCells { get; init; }

    public bool SkipBlankLines { get; init; }
}

/// <summary>The cells of one CSV row and the line of the text on which it begins, counted from 1.</summary>
public sealed record CsvRow(int Line, IReadOnlyList<string> Cells);
