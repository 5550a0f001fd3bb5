using Zorvel.Content.Scenery;

namespace Zorvel.Content.Templates.Level;

/// <summary>The scenery of the first world.</summary>
[Catalog]
public static class City
{
    public static Node Day(World world) => new CityView(world, "sky-day", Color.Hex("#F4F2E26B"), Color.Hex("#FFFBE6B0"), isDark: false).Build();

    public static Node Dusk(World world) => new CityView(world, "sky-dusk", Color.Hex("#FF9E8C40"), Color.Hex("#FFD9A070"), isDark: true).Build();
}
