namespace Zorvel.Playtest;

/// <summary>One line of a script: a word and what follows it.</summary>
internal sealed record Step(int Line, string Word, IReadOnlyList<string> Arguments)
{
    public string Text => string.Join(' ', Arguments);

    public bool TakesPicture => Word is "picture" or "film" or "follow";

    public string this[int index] => index < Arguments.Count
        ? Arguments[index]
        : throw new ScriptException($"'{Word}' needs more after it.");

    public static IReadOnlyList<Step> ReadAll(string file) =>
        [.. File.ReadLines(file).Select(Read).Where(step => step.Word != "")];

    public static Step Read(string line, int index)
    {
        var words = Split(line).ToList();
        return words.Count == 0 ? new Step(index + 1, "", []) : new Step(index + 1, words[0], words[1..]);
    }

    /// <summary>Words by blanks, quoted ones whole, up to a remark.</summary>
    private static IEnumerable<string> Split(string line)
    {
        for (var i = 0; i < line.Length;)
        {
            if (char.IsWhiteSpace(line[i]))
            {
                i++;
                continue;
            }
            if (line[i] == '#')
                yield break;
            var quoted = line[i] == '"';
            var start = quoted ? i + 1 : i;
            var end = start;
            while (end < line.Length && (quoted ? line[end] != '"' : !char.IsWhiteSpace(line[end])))
                end++;
            yield return line[start..end];
            i = end + 1;
        }
    }
}
