using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;
using Zorvel.Offers;
using Zorvel.Services;

namespace Zorvel.Content.Templates;

/// <summary>The golden sheet of an offer while it is put together: add lines, tiles and a sticker, then build it.</summary>
internal abstract class OfferSheet
{
    /// <summary>The side of <see cref="Stage"/>.</summary>
    protected const float StageSize = 520;

    protected const string Plum = "6B2148";

    protected OfferSheet(World world, string titleKey, string? drawing, float buttonHeight)
    {
        (World, Kit, TitleKey) = (world, Kit.Of(world), titleKey);
        Stage = new RectNode("Stage").Sized(StageSize, StageSize);
        if (drawing != null)
            Stage.Add(new Image { Sprite = world.Drawings[drawing].Whole, KeepsRatio = true, IsRayCastTarget = false });
        var price = PriceTag(buttonHeight * 0.52f);
        Kit.BareButton("Buy", buttonHeight * 4, buttonHeight, ButtonLook.Go, null, price.Rect.Filling(-8, 0, -8, 0)).With(out DefaultButton buy);
        var shine = new Shine { Width = 0.2f, Color = Color.White.WithAlpha(0.25f) };
        buy.Node.Add(shine);
        buy.Node.Add(new Glints(shine));
        Controls = new OfferControls(buy, price, Clock(buttonHeight * 0.15f + 20), new ClipPlayer { Clip = WindowMotions.Sold, IsRealTime = true, StartsItself = true });
    }

    public OfferControls Controls { get; }

    /// <summary>Holds the picture, 520 wide and high whatever it is scaled to. More may be stood on it.</summary>
    public RectNode Stage { get; }

    /// <summary>Whether the sheet tells how long the offer is available.</summary>
    public bool IsTimed { get; init; } = true;

    /// <summary>The word that stands before the time.</summary>
    public string AvailableKey { get; init; } = Localization.MainUI.AVAILABLE;

    protected World World { get; }

    protected Kit Kit { get; }

    protected string TitleKey { get; }

    protected List<RectNode> Lines { get; } = [];

    protected List<RectNode> Tiles { get; } = [];

    protected RectNode? StickerNode { get; private set; }

    protected abstract float LineSize { get; }

    /// <summary>A sentence about the offer.</summary>
    /// <param name="key">Empty for a text that comes later.</param>
    public Label Line(string key = "")
    {
        Lines.Add(Kit.Words(key, LineSize, Anchor.Middle, Plum));
        var label = Lines[^1].Need<Label>();
        label.Wraps = true;
        return label;
    }

    /// <summary>Something that the offer holds.</summary>
    /// <param name="drawing">Such as "ui/icon-gem".</param>
    public PrizeTile Tile(string drawing)
    {
        var picture = new Image { Sprite = World.Drawings[drawing].Whole, KeepsRatio = true, IsRayCastTarget = false };
        var number = Kit.Title("", LineSize * 1.25f, out var amount).Spanning(Anchor.BottomLeft, new(1, 0.4f), 8, 0, 8, 6);
        var tile = new PrizeTile { Picture = picture, Amount = amount };
        Tiles.Add(new RectNode("Prize")
        {
            tile, Kit.Sheet("tile", LineSize / 40), new RectNode("Picture") { picture }.Spanning(new(0.1f, 0.32f), new(0.9f, 0.94f)), number,
        });
        return tile;
    }

    /// <summary>Tells how many are to be had, in place of how long.</summary>
    public void Stock(string text)
    {
        Controls.Countdown.Node.Find("clock")!.Asleep();
        Controls.Countdown.Text.Text = text;
    }

    /// <summary>Boasts how many times its price the offer is worth.</summary>
    public void Sticker(float factor) => StickerWith(
        Kit.Title($"×{factor}", 72).Spanning(new(0.21f, 0.45f), new(0.79f, 0.76f)),
        Kit.Title("", 38, Kit.Gold).Saying(Localization.StarterPack.VALUE).Spanning(new(0.205f, 0.28f), new(0.795f, 0.48f)));

    /// <summary>Boasts in a few words.</summary>
    public void Sticker(string key)
    {
        var words = Kit.Title("", 40, out var label, Kit.Gold).Saying(key);
        label.Wraps = true;
        StickerWith(words.Spanning(new(0.21f, 0.26f), new(0.79f, 0.76f)));
    }

    /// <summary>The tiles side by side.</summary>
    protected RectNode TileRow(float width, float height) => new("Prizes")
    {
        new RowGroup { ChildAlignment = Anchor.Middle, Spacing = width * 0.09f }, Tiles.Select(tile => tile.Sized(width, height)),
    };

    /// <summary>Slow rays that end at the sheet's rim, with the stage in their middle.</summary>
    protected RectNode Spotlight(float size) => new RectNode("Spotlight")
    {
        Kit.Glow("FFF3B0", size * 1.5f, 0.75f), Kit.RayWheel("FFF3B0", 0.75f, size * 0.85f, 5), Stage.Scaled(size / StageSize),
    }.Sized(0, 0);

    /// <summary>A tick that slams onto the sheet when it is sold.</summary>
    protected RectNode SoldMark(float size) => new RectNode("Sold")
    {
        Controls.Sold, Kit.Glow("FFFFFF", size * 2.4f, 1), Kit.RayWheel("FFF3B0", 1, size * 1.1f, 30), Kit.Icon("check", size),
    }.Sized(0, 0).Pinned(Anchor.Middle).Asleep();

    private void StickerWith(params IEnumerable<RectNode> words) =>
        StickerNode = new RectNode("Sticker") { Kit.Sheet("sticker", 244 / 160f), new Throbbing(), words }.Sized(244, 250).Turned(-10);

    private PriceTag PriceTag(float size)
    {
        var old = Kit.Title("", size * 0.6f, out var oldText, Kit.Cream);
        var stroke = new PlainArea { Color = Color.Hex("E8283B"), IsRayCastTarget = false };
        old.Add(new RectNode("Stroke") { stroke }.Spanning(Anchor.Left, Anchor.Right, -4, -size * 0.035f, -4, -size * 0.035f).Turned(12));
        var now = Kit.Title("", size, out var nowText);
        var tag = new PriceTag { PriceText = nowText, CrossPriceText = oldText };
        _ = new RectNode("Price") { tag, new RowGroup { ControlsWidth = true, ChildAlignment = Anchor.Middle, Spacing = size * 0.25f }, old, now };
        return tag;
    }

    private Countdown Clock(float size)
    {
        var row = Kit.Fact("clock", size, out var time);
        var countdown = new Countdown { Text = time };
        row.Add(countdown);
        return countdown;
    }
}

/// <summary>Lets its node swell and shrink a little, also while the game stands still.</summary>
public sealed class Throbbing : Component, IUpdate
{
    private const float Seconds = 1.4f;
    private const float Swell = 0.045f;

    public void Update() => Node.Scaled(1 + Swell * MathF.Sin(World.Clock.RealTime / Seconds * MathF.Tau));
}
