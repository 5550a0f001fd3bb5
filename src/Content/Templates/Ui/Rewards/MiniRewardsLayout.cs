using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Templates;

/// <summary>A few rewards, shown in passing.</summary>
[Catalog]
public static class MiniRewardsLayout
{
    public static RectNode MiniRewardsPanel(World world)
    {
        GameIcons.Need(world);
        var animation = new ClipPlayer { Clip = WindowMotions.Visit };
        var slots = Enumerable.Range(0, 3).Select(_ => RewardViews.Count(world, "strip")).ToList();
        var row = new RectNode("Slots") { new RowGroup { Spacing = 20, ChildAlignment = Anchor.Middle }, slots }.Sized(1000, 260).Pinned(Anchor.Middle, 120, -40);
        foreach (var image in row.GetAllInChildren<Image>())
            image.IsRayCastTarget = false;
        return new RectNode
        {
            new IDComponent(), new CanvasGroup { Alpha = 0 }, animation, row,
            new MiniRewardsPanel { ShowDuration = 0.15f, HideDuration = 0.15f, Anim = animation, Slots = [.. slots.Select(static slot => slot.Need<CurrencyView>())] },
        }.Filling();
    }
}
