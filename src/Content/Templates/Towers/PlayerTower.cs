using Zorvel.Content.Motions;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Content.Templates.Towers;

/// <summary>The player's tower and all that stands on it.</summary>
[Catalog]
public static partial class PlayerTower
{
    /// <summary>For the scenes in which a tower rolls.</summary>
    public static TowerTemplates TemplatesOf(World world) =>
        new(world.Assets.Template(Chassis), world.Assets.Template(Block), world.Assets.Template(Hero));

    /// <summary>The ring of light in the air, without its stand.</summary>
    public static Node Portal(World world)
    {
        var drawing = world.Drawings["props/portal"];
        var figure = Figure.Build(drawing, drawing["ring"].Pivot, OrderInLayerConstants.LevelPortal);
        figure.Name = "Figure";
        foreach (var part in new[] { "stand", "beacon", "wire", "battery" })
            figure.Find(part)!.SetActive(false);
        var player = new ClipPlayer { Clips = PortalMotions.All };
        return new Node { player, new Portal { Animation = player }, figure };
    }
}
