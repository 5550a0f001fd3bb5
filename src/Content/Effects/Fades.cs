namespace Zorvel.Content.Effects;

/// <summary>How particles lose their colour.</summary>
internal static class Fades
{
    /// <param name="part">Of their lives, in which they keep it.</param>
    public static Gradient After(float part) => new() { { 0, "#FFFFFF" }, { part, "#FFFFFF" }, { 1, "#FFFFFF00" } };
}
