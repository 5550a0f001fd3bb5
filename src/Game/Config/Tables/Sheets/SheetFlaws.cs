namespace Zorvel.Config.Tables;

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
