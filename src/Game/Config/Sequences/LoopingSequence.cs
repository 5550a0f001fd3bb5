namespace Zorvel.Config;

/// <summary>Finds entries past the end of a finite sequence, which starts over without its unique entries.</summary>
internal static class LoopingSequence
{
    /// <summary>
    /// Every further pass has as many places as the first. Regular entries fill the places of the unique ones:
    /// odd passes end with the first of them once more, even passes begin with the last.
    /// </summary>
    public static T At<T>(IReadOnlyList<T> entries, Predicate<T> isRegular, int index)
    {
        if (index < entries.Count)
            return entries[index];

        var regular = entries.Where(entry => isRegular(entry)).ToList();
        if (regular.Count == 0)
            return entries[index % entries.Count];

        var (pass, place) = Math.DivRem(index, entries.Count);
        var unique = entries.Count - regular.Count;
        var shift = int.IsOddInteger(pass) ? 0 : regular.Count - unique % regular.Count;
        return regular[(place + shift) % regular.Count];
    }
}
