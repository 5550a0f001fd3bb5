/*
 * Builds the ground of a level and picks the scenery for it. Base first makes the points, pools
 * and holders, then puts the same objects into the tree and into LevelData, so that its references
 * lead to nodes of this very level. The scenery node starts empty. Lands turns a name into the
 * drawings that LandBuilder needs.
 */
using Zorvel.Content.Scenery;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Level;

namespace Zorvel.Content.Templates.Level;

/// <summary>The ground that every level is built on; its scenery comes later.</summary>
[Catalog]
public static class Levels
{
    /// <summary>Longer than any tower rolls.</summary>
    private const float RoadLength = 1000;

    /// <summary>
    /// The roads start left of zero and run from -40 to 960.
    /// </summary>
    private const float RoadStart = -40;
    private const float RoadDepth = 1;
    private const float WheelsHeight = -3.02f;

    public static Node Base(World world)
    {
        var content = new Node("Scenery");
        var (low, top, elite) = (new Node("Low flight").At(0, 1.6f), new Node("High flight").At(0, 4.6f), new Node("Elite").At(0, WorldConstants.Road2PosY));
        var roads = new RoadsHolder { AirLowRoadPoint = low, AirTopRoadPoint = top, EliteRoadPoint = elite };
        // Its collider is 0.5 high and raised by 0.25, so the lower edge lies right at the height
        // of its node, 12.
        var ceiling = new LevelCeiling();
        var shadows = new ShadowsPool { RoadsHolder = roads };
        var traces = new Node("Traces");
        var effects = new EffectsHolder { RoadHitBulletEffectRoot = traces };
        var (enemyTowers, roadBottom) = (new Node("Enemy towers"), new Node("Road bottom").At(0, WheelsHeight));
        var parallax = new ParallaxController { LevelContent = content };
        return new Node
        {
            new LevelData
            {
                Parallax = parallax, Roads = roads, Ceiling = ceiling, ShadowsPool = shadows, RoadEffectsPool = effects,
                ContentTransform = content, EnemyTowersParent = enemyTowers, RoadBottomPoint = roadBottom,
            },
            parallax,
            content,
            new Node("Roads")
            {
                roads,
                Road(WorldConstants.Road1PosY, PlayerLayers.Road1, PlayerTags.BottomRoad),
                Road(WorldConstants.Road2PosY, PlayerLayers.Road2, PlayerTags.MiddleRoad),
                Road(WorldConstants.Road3PosY, PlayerLayers.Road3, PlayerTags.UpperRoad),
                low, top, elite,
            },
            new Node("Ceiling")
            {
                ceiling,
                new Body { IsKinematic = true },
                new BoxCollider { Size = new(30, 0.5f), Offset = new(0, 0.25f) },
            }.At(0, 12),
            new Node("Shadows") { new SortingGroup(), shadows },
            new Node("Road effects") { new SortingGroup(), effects, traces },
            enemyTowers,
            roadBottom,
        };
    }

    /// <summary>
    /// Places the collider by its centre, so that its upper edge lies at the given height: for a
    /// top of 2 the centre is at (460, 1.5) and the box reaches from 1 to 2. The tag also serves as
    /// the node's name.
    /// </summary>
    private static Node Road(float top, int layer, string tag) =>
        new Node(tag) { new BoxCollider { Size = new(RoadLength, RoadDepth) } }
            .At(RoadStart + RoadLength / 2, top - RoadDepth / 2).OnLayer(layer).Tagged(tag);
}

/// <summary>The scenery of the worlds.</summary>
[Catalog]
public static class Lands
{
    /// <param name="name">A world and one of its skies, such as "farm/sky-2", and perhaps a level's sight: "farm/sky/fowl-play".</param>
    public static Node Of(World world, string name)
    {
        // "farm/sky-2" gives the folder "worlds/farm", the sky "sky-2" and null for the sight;
        // "farm/sky/fowl-play" gives "fowl-play" as the third. A name without a slash throws at
        // words[1], and words after the third are ignored.
        var words = name.Split('/');
        return new LandBuilder(world.Drawings, $"worlds/{words[0]}", words[1], words.ElementAtOrDefault(2)).Build();
    }
}
