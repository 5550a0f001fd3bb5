namespace Zorvel.Playtest.Monkeys;

/// <summary>What a monkey has done and found.</summary>
/// <param name="Seen">How often each panel was shown and each state entered.</param>
/// <param name="LastLines">How the run ended, as a script's play would print it.</param>
public sealed record Outcome(
    string Script, IReadOnlyList<Fault> Faults, IReadOnlyDictionary<string, int> Seen, IReadOnlyList<string> LastLines, TimeSpan Played);
