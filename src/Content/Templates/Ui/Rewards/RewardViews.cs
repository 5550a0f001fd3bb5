using System.Numerics;
using Zorvel.Content.Ui;
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Templates;

/// <summary>The fields on which rewards are shown.</summary>
[Catalog]
public static class RewardViews
{
    public static readonly Vector2 Size = new(244, 244);

    public static RectNode Currency(World world) => Count(world, "slot");

    public static RectNode Tickets(World world) => Count(world, "slot");

    public static RectNode Gems(World world) => Count(world, "slot-violet");

    public static RectNode Equipment(World world)
    {
        var kit = Kit.Of(world);
        var picture = kit.Piece();
        var content = new RectNode("Content")
        {
            new RectNode("Field") { kit.Sheet("slot", 1.2f) }.Filling(), picture.Rect.Spanning(new(0.1f, 0.2f), new(0.9f, 0.82f)),
            kit.PrizeName(out var kind), kit.Title("", 40, out var rarity).Spanning(new(0.04f, 0.03f), new(0.96f, 0.23f)),
        };
        return new RectNode { new StuffRewardView { Picture = picture, KindText = kind, RarityText = rarity }, content.Filling() }.Sized(Size.X, Size.Y);
    }

    public static RectNode PlainCurrency(World world) => PlainCount(world, "slot");

    public static RectNode PlainGems(World world) => PlainCount(world, "slot-violet");

    public static RectNode PlainEquipment(World world)
    {
        var picture = Kit.Of(world).Piece();
        return new RectNode { new StuffRewardView { Picture = picture }, new RectNode("Content") { picture.Rect.Filling() }.Filling() }.Sized(Size.X, Size.Y);
    }

    internal static RectNode Count(World world, string slot)
    {
        var prize = Kit.Of(world).NamedPrize(slot, out var picture, out var amount, out var name);
        return new RectNode { new CurrencyView { Icon = picture, Count = amount, Caption = name }, prize }.Sized(Size.X, Size.Y);
    }

    private static RectNode PlainCount(World world, string slot)
    {
        var prize = Kit.Of(world).Prize(slot, out _, out var picture, out var amount);
        return new RectNode { new CurrencyView { Icon = picture, Count = amount }, prize }.Sized(Size.X, Size.Y);
    }
}
