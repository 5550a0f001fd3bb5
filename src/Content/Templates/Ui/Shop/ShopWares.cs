using System.Numerics;
using Zorvel.Content.Loading;
using Zorvel.Content.Ui;
using Zorvel.Data;
using Zorvel.Services;
using Zorvel.Shop.Window;

namespace Zorvel.Content.Templates;

/// <summary>The cards of the currencies: packs for money, and gifts for videos.</summary>
[Catalog]
public static class ShopWares
{
    public static readonly Vector2 PackSize = new(328, 462);

    private static readonly PackShape Upright = new(PackSize, 214, 36, 56, 1, WareEnd: 1, FactsStart: 0);

    /// <summary>Three of them fill a page.</summary>
    private static readonly PackShape Lying = new(new(ShopLayout.Width, 380), 320, 0, 104, 1.5f, WareEnd: 0.43f, FactsStart: 0.43f);

    private static readonly (ShopIconType Type, string Drawing)[] Pictures =
    [
        (ShopIconType.Gems4, "gems-4"), (ShopIconType.Gems5, "gems-5"), (ShopIconType.Gems7, "gems-7"), (ShopIconType.Gems9, "gems-9"),
        (ShopIconType.GemsBag, "gems-bag"), (ShopIconType.GemsBox, "gems-box"), (ShopIconType.GemsMany, "gems-many"),
        (ShopIconType.Key1, "keys-1"), (ShopIconType.Key2, "keys-2"), (ShopIconType.KeyMany, "keys-many"),
        (ShopIconType.Fuel1, "fuel-1"), (ShopIconType.Fuel2, "fuel-2"), (ShopIconType.Fuel3, "fuel-3"), (ShopIconType.Fuel4, "fuel-4"),
        (ShopIconType.Tickets1, "tickets-1"), (ShopIconType.Tickets2, "tickets-2"), (ShopIconType.Tickets3, "tickets-3"),
    ];

    private static readonly (ShopType Type, string Drawing)[] Cards =
    [
        (ShopType.BossKeyCurrency, "card-keys"), (ShopType.FuelCurrency, "card-fuel"), (ShopType.RewardFuel, "card-fuel"), (ShopType.AdsTicketCurrency, "card-tickets"),
    ];

    public static RectNode Pack(World world) => Pack(world, Upright);

    /// <summary>A pack that has a row to itself.</summary>
    public static RectNode WidePack(World world) => Pack(world, Lying);

    public static RectNode Gift(World world)
    {
        var kit = Kit.Of(world);
        var back = kit.Sheet("card-gems");
        var picture = Picture(world, 200, out var icon);
        var button = Take(kit);
        var title = kit.Title("", 44, out _, Kit.Gold, Anchor.Left).Saying(Localization.NoAdsOffer.DAILY_OFFER);
        var number = kit.Title("", 84, out var amount, alignment: Anchor.Left);
        return new RectNode
        {
            back,
            new ShopRewardedView { ShopIconConfig = Icons(world), Icon = icon, Background = back, AmountText = amount, BuyCurrencyButton = button },
            Window(picture.Pinned(Anchor.Left, 34)),
            title.Sized(370, 54).Pinned(Anchor.TopLeft, 286, -34),
            number.Sized(370, 96).Pinned(Anchor.TopLeft, 286, -88),
            button.Rect.Pinned(Anchor.Right, -38, 4),
        }.Sized(ShopLayout.Width, 220);
    }

    private static RectNode Pack(World world, PackShape shape)
    {
        var scale = shape.Scale;
        var kit = Kit.Of(world);
        var back = kit.Sheet("card-gems");
        var picture = Picture(world, shape.WareSize, out var icon).Pinned(new(shape.WareEnd / 2, 0.5f), 0, shape.WareHeight).Pivoted(Anchor.Middle);
        var buy = kit.Captioned("Buy", 268 * scale, 96 * scale, ButtonLook.Go, out var button, out var price);
        price.Size = 52 * scale;
        var old = Crossed(kit, out var oldAmount);
        var amounts = new RectNode("Amount")
        {
            new RowGroup { ControlsWidth = true, Spacing = 14, ChildAlignment = Anchor.Middle }, old, kit.Title("", shape.NumberSize, out var amount),
        }.Spanning(Anchor.TopLeft, Anchor.TopRight, 28, 22 * scale, 28, -92 * scale);
        var first = kit.Title("", 30 * scale, Kit.Gold).Saying(Localization.Shop.FIRST_PURCHASE).Sized(272 * scale, 36 * scale).Pinned(Anchor.Bottom, 0, 128 * scale);
        var doubled = Sticker(kit, Localization.Shop.PROFIT, 154, out var factor);
        factor.Text = "x2";
        doubled.Add(new Recolours(amount, Color.Hex(Kit.Gold)));
        var benefit = Sticker(kit, Localization.Shop.BENEFIT, 214, out var percent);
        return new RectNode
        {
            back,
            new ShopPackView
            {
                ShopIconConfig = Icons(world), Icon = icon, Background = back, AmountText = amount, BuyButton = button, PriceText = price,
                CrossedAmountText = oldAmount, DoubleObjects = [old, first, doubled], BenefitGroup = benefit, BenefitText = percent,
            },
            Window(picture),
            new RectNode("Facts") { amounts, first, buy.Pinned(Anchor.Bottom, 0, 30 * scale) }.Spanning(new(shape.FactsStart, 0), Anchor.TopRight),
            new RectNode("Stickers") { doubled, benefit }.Spanning(Vector2.Zero, new(shape.WareEnd, 1)),
        }.Sized(shape.Size.X, shape.Size.Y);
    }

    /// <summary>Green while the gift is free, violet while it costs a video, grey until tomorrow.</summary>
    private static BuyCurrencyButton Take(Kit kit)
    {
        var (video, tickets) = kit.VideoOrTicket(76);
        var clock = kit.Clock(76).Pinned(Anchor.Middle).Asleep();
        var takes = new RectNode("Takes")
        {
            kit.Title("", 50, out var counter).Sized(150, 54).Pinned(Anchor.Top, 0, 8), kit.Title("", 34, Kit.Gold).Saying(Localization.Shop.TODAY).Sized(150, 40).Pinned(Anchor.Bottom, 0, -4),
        }.Sized(150, 86);
        var ads = new RectNode("Ads") { new RowGroup { Spacing = 8, ChildAlignment = Anchor.Middle }, video, tickets.Rect, takes }.Filling();
        var free = kit.Title("", 58).Saying(Localization.Shop.FREE).Filling().Asleep();
        var time = kit.Title("", 48, out var timer).Filling().Asleep();
        var offer = new RectNode("Offer") { ads, free, time }.Filling();
        var node = kit.BareButton("Take", 310, 132, ButtonLook.Video, null, offer, clock);
        var (green, grey, news) = (kit.Coat(node, ButtonLook.Go), kit.Coat(node, ButtonLook.Locked), kit.Badge().Pinned(Anchor.TopRight, 18, 22).Asleep());
        var button = new BuyCurrencyButton
        {
            RewardLoaderStatesRoot = video, TicketsGroup = tickets, DefaultObjects = [offer], LoadingObjects = [clock], AdsGroup = ads,
            FreeObjects = [free, green, news], OffStateObjects = [time, grey], CounterText = counter, TimerText = timer,
        };
        node.Add(news);
        node.Add(button);
        return button;
    }

    /// <summary>A ware before slowly turning rays.</summary>
    private static RectNode Picture(World world, float size, out Image icon)
    {
        icon = Kit.Blank();
        return new RectNode("Picture")
        {
            new RectNode("Rays") { Kit.Of(world).Drawing("shop/shine"), new Spinner(-10) }.Sized(size * 1.5f, size * 1.5f), new RectNode("Ware") { icon }.Filling(),
        }.Sized(size, size);
    }

    /// <summary>The rays end at the frame of the card.</summary>
    private static RectNode Window(RectNode picture) => new RectNode("Window") { new RectClip(), picture }.Filling(22, 12, 22, 20);

    private static RectNode Crossed(Kit kit, out Label amount)
    {
        var old = kit.Title("", 36, out amount, Kit.Cream);
        old.Add(new RectNode("Stroke") { new PlainArea { Color = Color.Hex("E8283B"), IsRayCastTarget = false } }.Spanning(Anchor.Left, Anchor.Right, -4, -3, -4, -3).Turned(10));
        return old.Asleep();
    }

    /// <param name="width">As much as its word needs in every language.</param>
    private static RectNode Sticker(Kit kit, string wordKey, float width, out Label value) => new RectNode("Sticker")
    {
        kit.Coloured("sticker", width / 160, "FFFFFF").Filling(),
        kit.Title("", 46, out value).Sized(96, 50).Pinned(Anchor.Middle, 0, 20),
        kit.Title("", 29, Kit.Gold).Saying(wordKey).Sized(0.615f * width, 40).Pinned(Anchor.Middle, 0, -14),
    }.Sized(width, 1.02f * width).Pinned(Anchor.TopRight, 16, -86).Turned(-10).Asleep();

    private static ShopIconConfig Icons(World world) => new()
    {
        Icons = Pictures.ToDictionary(static picture => picture.Type, picture => world.Drawings[$"shop/{picture.Drawing}"].Whole),
        Backgrounds = Cards.ToDictionary(static card => card.Type, card => world.Drawings[$"ui/{card.Drawing}"].Whole),
    };

    /// <param name="WareHeight">Of the picture over the card's middle.</param>
    /// <param name="Scale">Of the button and the words.</param>
    /// <param name="WareEnd">The part of the width that the picture has.</param>
    /// <param name="FactsStart">Where numbers and button begin.</param>
    private sealed record PackShape(Vector2 Size, float WareSize, float WareHeight, float NumberSize, float Scale, float WareEnd, float FactsStart);
}
