namespace Zorvel.DevTools;

/// <summary>A line of a page: what it is about, and the controls that share the rest of its width.</summary>
public record DebugRow(string Title, params IReadOnlyList<DebugControl> Controls)
{
    /// <summary>A long press on its title lifts it out of the menu, so that it can be used over the game.</summary>
    public bool CanFloat { get; init; }

    /// <summary>Turns the title green.</summary>
    public Func<bool>? IsMarked { get; init; }
}

/// <summary>Rows that a click on their title shows and hides.</summary>
public sealed record DebugSection(string Title, IEnumerable<DebugRow> Rows) : DebugRow(Title);

/// <summary>As many lines of text as it takes.</summary>
public sealed record DebugReport(string Title, Func<string> Read) : DebugRow(Title);
