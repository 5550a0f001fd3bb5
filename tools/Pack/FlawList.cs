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
