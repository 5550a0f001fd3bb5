namespace Zorvel.Config.Overrides;

/// <summary>The words of an overridden switch, in the order in which developers choose from them.</summary>
public static class PrefsList
{
    /// <summary>The switch is not overridden.</summary>
    public const string None = "None";

    public const string False = "False";
    public const string True = "True";

    public static readonly IReadOnlyList<string> Bool = [None, False, True];

    /// <summary>Anything else counts as the first word.</summary>
    public static int Index(string key) => Math.Max(0, Bool.ToList().IndexOf(key));
}
