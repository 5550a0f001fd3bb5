namespace Zorvel.Playtest.Monkeys;

/// <summary>Something that must not happen, what led up to it, and the script that makes it happen again.</summary>
public sealed record Fault(string Text, string LastLines, string Script)
{
    public override string ToString() => $"{Text}\n\nBefore it:\n{LastLines}\n\n{Script}";
}
