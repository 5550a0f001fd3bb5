namespace Engine;

/// <summary>How a surface takes its colour. Several things may share one.</summary>
public sealed class Material
{
    /// <summary>The red channel of the colour is the strength of a white flash, 0 at rest, which leaves dark lines dark; only alpha still tints.</summary>
    public bool RedIsFlash { get; set; }

    /// <summary>Adds its light to what lies behind, for fire and glow.</summary>
    public bool Additive { get; set; }

    public bool Greyscale { get; set; }

    /// <summary>How far the colour replaces the picture instead of tinting it, from 0 to 1.</summary>
    public float Fill { get; set; }

    /// <summary>The fill leaves dark lines dark.</summary>
    public bool SparesDark { get; set; }

    /// <summary>Draws a rim around the shape.</summary>
    public bool Outline { get; set; }

    public Color OutlineColor { get; set; } = Color.White;

    /// <summary>In drawing units.</summary>
    public float OutlineWidth { get; set; } = 6;

    /// <summary>Shifts the picture inside its frame, in parts of its height; what leaves above comes back below.</summary>
    public float Scroll { get; set; }
}
