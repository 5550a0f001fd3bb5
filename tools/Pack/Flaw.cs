namespace Zorvel.Pack;

/// <summary>Something wrong at one place of a table, written the way the build understands.</summary>
public sealed record Flaw(string File, int Line, int Column, string Reason)
{
    public override string ToString() => $"{File}({Line},{Column}): error TABLE01: {Reason}";
}
