using System.Globalization;

namespace Engine.Baking;

/// <summary>The statements for the whole sound or for one of its layers.</summary>
internal sealed class RecipePart
{
    public List<RecipeLine> Statements { get; } = [];

    public string Text(string word, string other = "")
    {
        foreach (var statement in Statements)
        {
            if (statement.Word == word)
                return statement.Values;
        }
        return other;
    }

    public string[] Words(string word, string other = "") => RecipeLine.Split(Text(word, other));
    public double[] Numbers(string word, string other) => Array.ConvertAll(Words(word, other), Number);
    public double Number(string word, double other) => Text(word) is { Length: > 0 } text ? Number(text) : other;
    public RecipeSweep Sweep(string word, string other) => new(Text(word, other));

    /// <summary>How far something may vary: "vary pitch 2 level 1" gives 1 for "level" and 0 for what is not named.</summary>
    public double Vary(string name)
    {
        var words = Words("vary");
        var place = Array.IndexOf(words, name);
        return place < 0 ? 0 : Number(words[place + 1]);
    }

    public static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);
}

/// <summary>One line of a recipe: a word and what follows it.</summary>
internal readonly record struct RecipeLine(string Word, string Values)
{
    public string[] Words => Split(Values);

    /// <summary>The text before and after a word such as "ring" or "at"; the second is null without it.</summary>
    public (string Before, string? After) Around(string word) =>
        Values.Split($" {word} ") is [var before, var after] ? (before, after) : (Values, null);

    public static string[] Split(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
}
