namespace Engine;

/// <summary>One line of a recipe: a word and what follows it.</summary>
internal readonly record struct RecipeLine(string Word, string Values)
{
    public string[] Words => Split(Values);

    /// <summary>The text before and after a word such as "ring" or "at"; the second is null without it.</summary>
    public (string Before, string? After) Around(string word) =>
        Values.Split($" {word} ") is [var before, var after] ? (before, after) : (Values, null);

    public static string[] Split(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
}
