using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Services;
using Zorvel.Ui.Battle;

namespace Zorvel.Content.Templates;

/// <summary>The warning before the boss of a level.</summary>
[Catalog]
public static class BossComingLayout
{
    /// <summary>After so much its stripes begin anew.</summary>
    private const float BandStep = 1440;

    public static RectNode BossComingPanel(World world)
    {
        var kit = Kit.Of(world);
        var animation = new ClipPlayer { Clips = [ScreenMotions.BossComing] };
        var face = Kit.Blank();
        var title = kit.Title("", 120, out var text, Kit.Gold).Sized(700, 170).Pinned(Anchor.Middle, 150, 4).Saying(Localization.Menu.BOSS_1);
        text.Dances = true;
        var banner = new RectNode("Banner")
        {
            new RectNode("Band") { Wings.Repeated(world, "ui/warning", BandStep), new RectNode("Middle") { kit.Drawing("ui/warning") }.Filling() }.Sized(1500, 280),
            new RectNode("Face") { kit.Glow("FF8A4A", 620, 0.8f), new RectNode("Picture") { face }.Filling() }.Sized(310, 310).Pinned(Anchor.Middle, -355, 14),
            title,
        }.Sized(1500, 280).Pinned(Anchor.Top, 0, -340).Turned(4);
        return new RectNode
        {
            new IDComponent(),
            new CanvasGroup { BlocksRayCasts = false },
            animation,
            new BossComingPanel { Anim = animation, Face = face },
            banner.Asleep(),
        }.Filling();
    }
}
