namespace Engine;

/// <summary>The cells of one CSV row and the line of the text on which it begins, counted from 1.</summary>
public sealed record CsvRow(int Line, IReadOnlyList<string> Cells);
