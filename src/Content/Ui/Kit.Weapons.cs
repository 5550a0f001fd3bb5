/*
 * Builds a tilted weapon portrait after looking up the drawing of every evolution in the icon
 * config.
 */
using Zorvel.Meta.Workshop;

namespace Zorvel.Content.Ui;

public sealed partial class Kit
{
    /// <summary>Any weapon in any evolution, large and a little tilted.</summary>
    public WeaponPortrait Portrait(float width, float height)
    {
        foreach (var drawing in GameIcons.Config.Weapons.SelectMany(static icons => icons.LevelingTree))
            _ = world.Drawings[drawing];
        var portrait = new WeaponPortrait { Picture = new Image { KeepsRatio = true, IsRayCastTarget = false } };
        // The node is not returned; callers reach it through the portrait, its component.
        _ = new RectNode("Portrait") { portrait, portrait.Picture }.Sized(width, height).Turned(8);
        return portrait;
    }
}
