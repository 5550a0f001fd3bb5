using Zorvel.Data;
using Zorvel.Framework.Loading;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Modes;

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

    /// <summary>Puts a tower on the land; whoever asks what is being played is told of both.</summary>
    public static void Open(ZorvelRuntimeService battle, LevelData land, Tower tower)
    {
        battle.LevelIfBuilt = new BuiltLevel
        {
            LevelConfig = new LevelConfig { Name = "Showcase", LevelView = AddressableLoadContainerSceneObject.At("Lands/Of/city/sky") },
            LevelTimeline = new(),
            CurrentLvl = land,
            EnemyTowers = [],
            Tower = tower,
        };
        land.Parallax.StartMoveParallax();
    }
}
