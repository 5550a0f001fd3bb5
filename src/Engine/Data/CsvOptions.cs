namespace Engine;

/// <summary>How a CSV text is cut into rows and cells.</summary>
public sealed record CsvOptions
{
    public char Delimiter { get; init; } = ',';

    /// <summary>Drops white space around every cell; what stands in quotes is kept.</summary>
    public bool TrimCells { get; init; }

    public bool SkipBlankLines { get; init; }
}
