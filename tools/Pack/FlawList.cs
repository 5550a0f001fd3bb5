using Zorvel.Config.Tables;

namespace Zorvel.Pack;

/// <summary>Everything that is wrong in the tables, so that a designer sees it all at once.</summary>
public sealed class FlawList
{
    private readonly HashSet<Flaw> _flaws = [];

    public bool Any => _flaws.Count > 0;

    public bool AnyInHead => _flaws.Any(flaw => flaw.Line == 1);

    public void Add(Flaw flaw) => _flaws.Add(flaw);

    public HashSet<string> Files() => [.. _flaws.Select(flaw => flaw.File)];

    public IEnumerable<Flaw> Sorted() =>
        _flaws.OrderBy(flaw => flaw.File, StringComparer.Ordinal).ThenBy(flaw => flaw.Line).ThenBy(flaw => flaw.Column);
}

/// <summary>Something wrong at one place of a table, written the way the build understands.</summary>
public sealed record Flaw(string File, int Line, int Column, string Reason)
{
    public override string ToString() => $"{File}({Line},{Column}): error TABLE01: {Reason}";
}

/// <summary>Gathers the flaws of one file, also those that the running game would live with.</summary>
internal sealed class FileFlaws(string file, FlawList flaws) : SheetFlaws
{
    public override void Tolerable(int line, int column, string reason) => flaws.Add(new Flaw(file, line, column, reason));

    public override void Fatal(int line, int column, string reason) => flaws.Add(new Flaw(file, line, column, reason));
}
