using Zorvel.Gameplay.Towers;

namespace Zorvel.Content.Templates.Towers;

/// <summary>The player's tower and all that stands on it.</summary>
[Catalog]
public static partial class PlayerTower
{
    /// <summary>For the scenes in which a tower rolls.</summary>
    public static TowerTemplates TemplatesOf(World world) =>
        new(world.Assets.Template(Chassis), world.Assets.Template(Block), world.Assets.Template(Hero));
}
