using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Level;

namespace Zorvel.Content.Showcases;

/// <summary>Builds the ground and scenery of a level for a showcase.</summary>
internal static class ShownLand
{
    public static LevelData Build(Container container, Template ground, Template land)
    {
        var level = container.Spawn<LevelData>(ground);
        var scenery = container.Spawn<LevelVariant>(land, level.ContentTransform);
        scenery.SetSortingOrder(OrderInLayerConstants.Level);
        level.ShadowsPool.SetSortingOrder(OrderInLayerConstants.Shadows);
        foreach (var layer in scenery.Node.GetAllInChildren<ParallaxLayerLabel>())
            level.Parallax.SetParallaxLayers(layer);
        return level;
    }
}
