namespace Zorvel.Content.Scenery;

/// <summary>What a sky does to the land below it.</summary>
internal sealed class Daylight(Drawing sky)
{
    private const float Dusk = 0.78f;

    /// <summary>So dark that lamps are lit.</summary>
    public bool IsDark => TintOf("middle") is var tint && 0.3f * tint.R + 0.59f * tint.G + 0.11f * tint.B < Dusk;

    /// <summary>The air between the land and the road.</summary>
    public Color Haze => ColorOf("haze").WithAlpha(IsDark ? 0.22f : 0.28f);

    /// <summary>The light behind the tower.</summary>
    public Color Shine => ColorOf("shine").WithAlpha(IsDark ? 0.4f : 0.54f);

    /// <summary>Of a low sun or moon.</summary>
    public Color? Rays => sky.Has("rays") ? ColorOf("rays").WithAlpha(0.42f) : null;

    public Color TintOf(string strip) => sky.Has($"tint-{strip}") ? ColorOf($"tint-{strip}") : Color.White;

    private Color ColorOf(string value) => Color.Hex(sky.Text(value));
}
