/*
 * Builds the same street under five lights: each method gives a new CityView its own CityLight,
 * made of a sky's name and two colours, and returns what Build makes. Rays and burning lamps are
 * set just where a light departs from the defaults of CityLight.
 */
using Zorvel.Content.Scenery;

namespace Zorvel.Content.Templates.Level;

/// <summary>The scenery of the first world, one street in many lights.</summary>
[Catalog]
public static class City
{
    public static Node Morning(World world) => new CityView(world, new CityLight("sky-morning", Color.Hex("#FFF1DC5C"), Color.Hex("#FFFBE690"))
    {
        Rays = Color.Hex("#FFFFFF70"),
    }).Build();

    /// <summary>
    /// Sets neither Rays nor LampsBurn, so both keep their defaults.
    /// </summary>
    public static Node Day(World world) => new CityView(world, new CityLight("sky-day", Color.Hex("#F4F2E26B"), Color.Hex("#FFFBE6B0"))).Build();

    /// <summary>Something in the air makes the dead feel well.</summary>
    public static Node Fog(World world) => new CityView(world, new CityLight("sky-fog", Color.Hex("#E6F0B870"), Color.Hex("#FBFFD88C"))
    {
        Rays = Color.Hex("#FAFFC850"),
    }).Build();

    /// <summary>
    /// Dusk and Night are the two lights that set LampsBurn.
    /// </summary>
    public static Node Dusk(World world) => new CityView(world, new CityLight("sky-dusk", Color.Hex("#FF9E8C40"), Color.Hex("#FFD9A070"))
    {
        Rays = Color.Hex("#FFE7C270"), LampsBurn = true,
    }).Build();

    public static Node Night(World world) => new CityView(world, new CityLight("sky-night", Color.Hex("#7FA4E43C"), Color.Hex("#BFD8FF66"))
    {
        Rays = Color.Hex("#CFE4FF38"), LampsBurn = true,
    }).Build();
}
