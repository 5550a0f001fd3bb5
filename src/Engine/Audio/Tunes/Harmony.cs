using System.Globalization;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>A chord of a tune, and the note that a step of a pattern means over it.</summary>
internal sealed partial record Harmony(int[] Tones, int Bass)
{
    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["7"] = [0, 4, 7, 10], ["m7"] = [0, 3, 7, 10], ["M7"] = [0, 4, 7, 11],
        ["6"] = [0, 4, 7, 9], ["m6"] = [0, 3, 7, 9], ["9"] = [0, 2, 4, 7, 10], ["7b9"] = [0, 1, 4, 7, 10], ["dim"] = [0, 3, 6],
        ["dim7"] = [0, 3, 6, 9], ["m7b5"] = [0, 3, 6, 10], ["+"] = [0, 4, 8], ["sus"] = [0, 5, 7], ["5"] = [0, 7],
    };

    /// <summary>Reads "Am7" or "G/B".</summary>
    public static Harmony Read(string name)
    {
        var parts = Chord().Match(name);
        if (!parts.Success || !Kinds.TryGetValue(parts.Groups[2].Value, out var kind))
            throw new FormatException($"no chord: {name}");
        var root = PitchClass(parts.Groups[1].Value);
        return new([.. kind.Select(i => (root + i) % 12)], parts.Groups[3].Success ? PitchClass(parts.Groups[3].Value) : root);
    }

    /// <summary>The number of a named note; C4 is 60.</summary>
    public static int Note(string name)
    {
        var parts = NoteName().Match(name);
        if (!parts.Success)
            throw new FormatException($"no note: {name}");
        var shift = parts.Groups[2].Value.Sum(c => c == '#' ? 1 : -1);
        return "C D EF G A B".IndexOf(parts.Groups[1].Value[0]) + shift + 12 * int.Parse(parts.Groups[3].Value, CultureInfo.InvariantCulture) + 12;
    }

    /// <summary>The note that a step means: a name, "x" for the drum's own, a number or one of "rtfs" for a note of the chord.</summary>
    public static int Pitch(string step, Instrument instrument, Harmony? chord)
    {
        if (step[0] is >= 'A' and <= 'G')
            return Note(step);
        if (IsStrike(step))
            return Note(instrument["play"].Text("note"));
        if (chord is null)
            throw new FormatException($"\"{step}\" stands where no chord is");
        int low = Note(instrument["play"].Text("low")), lift = 12 * (step.Count(c => c == '^') - step.Count(c => c == '_'));
        step = step.Trim('^', '_');
        return lift + (char.IsDigit(step[0]) ? chord.Counted(int.Parse(step, CultureInfo.InvariantCulture), low) : chord.Named(step, low));
    }

    public static bool IsStrike(string step) => step is "x" or "X" or "o";

    private int Counted(int number, int low) => Enumerable.Range(low, 60).Where(n => Tones.Contains(n % 12)).ElementAt(number - 1);

    private int Named(string step, int low)
    {
        var want = step switch
        {
            "r" => Bass,
            "t" => Tones[1],
            "f" => Tones.Length > 2 ? Tones[2] : Tones[^1],
            "s" => Tones[^1],
            _ => throw new FormatException($"no step: {step}"),
        };
        return low + (Bass - low % 12 + 12) % 12 + (want - Bass + 12) % 12;
    }

    private static int PitchClass(string name) => Note(name + "4") % 12;

    [GeneratedRegex("^([A-G][#b]?)([^/]*)(?:/([A-G][#b]?))?$")]
    private static partial Regex Chord();

    [GeneratedRegex(@"^([A-G])([#b]*)(-?\d)$")]
    private static partial Regex NoteName();
}
