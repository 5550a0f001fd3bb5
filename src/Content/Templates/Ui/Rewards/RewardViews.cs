using System.Numerics;
using Zorvel.Content.Ui;
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Templates;

/// <summary>The fields on which rewards are shown.</summary>
[Catalog]
public static class RewardViews
{
    public static readonly Vector2 Size = new(296, 244);

    public static RectNode Currency(World world) => Count(world, "slot");

    public static RectNode Tickets(World world) => Count(world, "slot");

    public static RectNode Gems(World world) => Count(world, "slot-violet");

    public static RectNode Equipment(World world)
    {
        var picture = Kit.Of(world).Piece();
        return new RectNode { new StuffRewardView { Picture = picture }, new RectNode("Content") { picture.Rect.Filling() }.Filling() }.Sized(Size.X, Size.Y);
    }

    internal static RectNode Count(World world, string slot)
    {
        var prize = Kit.Of(world).Prize(slot, out _, out var picture, out var amount);
        return new RectNode { new CurrencyView { Icon = picture, Count = amount }, prize }.Sized(Size.X, Size.Y);
    }
}
