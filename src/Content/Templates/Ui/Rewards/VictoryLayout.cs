using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Templates;

/// <summary>The cheer for a won level.</summary>
[Catalog]
public static class VictoryLayout
{
    public static RectNode VictoryPanel(World world)
    {
        var kit = Kit.Of(world);
        var animation = new ClipPlayer { Clip = WindowMotions.Triumph };
        var papers = Fireworks.Confetti(world, 1.4f, out var confetti);
        var title = new RectNode("Title")
        {
            kit.RayWheel("FFF0A8", 0.55f, 560, 14), kit.Glow("FFE27A", 1100, 0.8f), kit.Title("", 190, out var text, Kit.Gold).Sized(1000, 240),
        }.Sized(1000, 240).Pinned(Anchor.Top, 0, -170);
        text.Dances = true;
        return new RectNode
        {
            new IDComponent(),
            new CanvasGroup { Alpha = 0, BlocksRayCasts = false },
            animation,
            new VictoryPanel { ShowDuration = 0.1f, HideDuration = 0.25f, TitleText = text, Animation = animation, Confetti = confetti },
            title,
            papers,
        }.Filling();
    }
}
