namespace Zorvel.Content.Effects;

/// <summary>Short ways from drawings to sprites.</summary>
internal static class DrawingSprites
{
    /// <summary>Each drawing in one piece; those without a folder are effects.</summary>
    public static List<Sprite> Sprites(this DrawingLibrary drawings, params string[] names) =>
        [.. names.Select(name => drawings[name.Contains('/') ? name : $"effects/{name}"].Whole)];
}
