/*
 * Names sets of drawings in one place, so that effects that share a look also share its variants.
 * The names lack the folder "effects/", unlike those in Blasts. The arrays are shared, so no user
 * may change their elements.
 */
namespace Zorvel.Content.Effects;

/// <summary>Drawings of which a particle takes one or another.</summary>
internal static class Bits
{
    public static readonly string[] Smoke = ["smoke-1", "smoke-2", "smoke-3"];
    public static readonly string[] Dust = ["dust-1", "dust-2", "dust-3"];
    public static readonly string[] Fire = ["fire-1", "fire-2", "fire-3"];
    public static readonly string[] Flashes = ["flash-1", "flash-2", "flash-3"];
    public static readonly string[] Stars = ["star-1", "star-2"];
    public static readonly string[] Sparkles = ["sparkle-1", "sparkle-2"];
    public static readonly string[] Snow = ["snow-1", "snow-2", "snow-3"];
    public static readonly string[] Frost = ["frost-1", "frost-2", "frost-3"];
    public static readonly string[] Goo = ["goo-drop-1", "goo-drop-2"];
    /// <summary>
    /// Leaves out plasma-1, which the effects use as the flash of a bang.
    /// </summary>
    public static readonly string[] Plasma = ["plasma-2", "plasma-3"];
    public static readonly string[] Feathers = ["feather-1", "feather-2"];
}
