using Zorvel.Content.Scenery;

namespace Zorvel.Content.Templates.Level;

/// <summary>The scenery of the worlds.</summary>
[Catalog]
public static class Lands
{
    /// <param name="name">A world and one of its skies, such as "farm/sky-2".</param>
    public static Node Of(World world, string name) => new LandBuilder(world.Drawings, $"worlds/{name}").Build();
}
