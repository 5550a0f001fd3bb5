/*
 * Builds the full-screen curtain with two backgrounds, one for bosses and one for all else, and a
 * turning wheel. FinalCurtainUI gets all three nodes and can switch them. Unlike the popups, it is
 * put together without Popups.Over, so it adds its own IDComponent and has no shade or bump.
 */
using Zorvel.Content.Loading;
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Ui.Panels;

namespace Zorvel.Content.Templates;

/// <summary>Hides the change of a level or a mode.</summary>
[Catalog]
public static class CurtainLayout
{
    public static RectNode FinalCurtain(World world)
    {
        var kit = Kit.Of(world);
        var wheel = new RectNode("Wheel") { new Image { Sprite = world.Drawings["tower/wheel"].Whole }, new Spinner(-200) }.Sized(164, 164).Pinned(Anchor.Middle, 0, -60);
        // Sleeps while the usual style is awake, so the usual one shows unless the two are
        // switched.
        var bossStyle = new RectNode("Boss style")
        {
            Kit.Cloth("4A2058"), kit.RayWheel("BF2C3A", 0.45f, 1500, -10, fillsWindow: true), kit.Icon("skull", 380).Pinned(Anchor.Middle, 0, 300),
        }.Filling().Asleep();
        var usualStyle = new RectNode("Usual style")
        {
            Kit.Cloth("3B2E63"),
            kit.RayWheel("6A5FB8", 0.4f, 1500, 10, fillsWindow: true),
            kit.Title("ZORVEL", 190, Kit.Yellow).Sized(1000, 230).Pinned(Anchor.Middle, 0, 190),
        }.Filling();
        // The wheel comes after both styles, as each fills the screen and would otherwise cover
        // it.
        return new RectNode
        {
            new IDComponent(),
            new FinalCurtainUI { ShowDuration = 0.25f, HideDuration = 0.35f, LoadingObject = wheel, BossStyleObject = bossStyle, UsualStyleObject = usualStyle },
            usualStyle,
            bossStyle,
            wheel,
        }.Filling();
    }
}
