namespace Zorvel.Content.Scenery;

/// <summary>The time of day and the weather over a street.</summary>
/// <param name="Sky">A drawing, which also tells how it tints what lies below.</param>
/// <param name="Haze">The air between the houses and the road.</param>
/// <param name="Shine">The light behind the tower.</param>
internal sealed record CityLight(string Sky, Color Haze, Color Shine)
{
    /// <summary>Of a low sun or moon.</summary>
    public Color? Rays { get; init; }

    public bool LampsBurn { get; init; }
}
