/*
 * Lays out an offer as a wide card, with the picture under a spotlight at the left and the title,
 * contents and buy button in a column beside it. Lines, tiles and sticker are gathered by the base
 * class and must be complete before Build, which reads them and places their nodes. Build calls
 * Facts for the column, and Facts calls Contents to share the height between lines and tiles. Most
 * places are fractions of the parent, so they follow when the card is made narrower.
 */
using System.Numerics;
using Zorvel.Content.Ui;
using Zorvel.Offers;

namespace Zorvel.Content.Templates;

/// <summary>An offer on a shelf: its picture at the left, all else beside it. It may be made narrower, down to some 900.</summary>
internal sealed class OfferCardSheet(World world, string titleKey, string? drawing) : OfferSheet(world, titleKey, drawing, ButtonHeight)
{
    public const float Width = 1020;
    public const float Height = 440;

    private const float ButtonHeight = 104;
    private const float Column = 0.39f;
    private const float TileHeight = 124;
    private const float LoneLineSize = 38;

    protected override float LineSize => 30;

    public RectNode Build(string name, BaseOfferView view)
    {
        // The middle of the picture's part: 0.39 / 2 = 0.195 of the width.
        var middle = new Vector2(Column / 2, 0.5f);
        var card = new RectNode(name)
        {
            view,
            Kit.Sheet("card-offer"),
            new RectNode("Light") { new RectClip(), Spotlight(360).Pinned(middle) }.Filling(22, 24, 22, 34),
            Facts().Spanning(new(Column, 0), Anchor.TopRight, 16, 26, 40, 44),
        }.Sized(Width, Height);
        // The scale sits on a parent of its own because Throbbing sets the sticker's scale anew on
        // each update and would wipe out 0.84 there.
        if (StickerNode != null)
            card.Add(new RectNode("Corner") { StickerNode }.Sized(0, 0).Scaled(0.84f).Pinned(Anchor.TopLeft, 86, -86));
        card.Add(SoldMark(300));
        return card;
    }

    private RectNode Facts()
    {
        var facts = new RectNode("Facts")
        {
            Kit.Title("", 54).Saying(TitleKey).AlongTop(72),
            Contents().Filling(top: 70, bottom: ButtonHeight + 4),
            Controls.BuyButton.Rect.Spanning(new(IsTimed ? 0.42f : 0.2f, 0), new(IsTimed ? 1 : 0.8f, 0), top: -ButtonHeight),
        };
        // Ends at 0.4 of the width, just short of the buy button, which starts at 0.42 on a timed
        // card.
        if (IsTimed)
            facts.Add(Availability().Spanning(Anchor.BottomLeft, new(0.4f, 0), top: -ButtonHeight + 6, bottom: 6));
        return facts;
    }

    /// <summary>The tiles stand below the lines, or in the middle without any.</summary>
    private RectNode Contents()
    {
        var contents = new RectNode("Contents");
        // The share of the height that goes to the tiles: none without tiles, all without lines,
        // otherwise 0.7.
        var tiles = Tiles.Count == 0 ? 0 : Lines.Count == 0 ? 1 : 0.7f;
        // Up to three tiles are 140 wide; more have to share 510, so five get 102 each.
        if (tiles > 0)
            contents.Add(TileRow(MathF.Min(140, 510f / Tiles.Count), TileHeight).Spanning(Anchor.BottomLeft, new(1, tiles)));
        // Max avoids a division by zero when there are no lines. Two lines above tiles get 0.3 / 2
        // = 0.15 each: the first spans 0.85 to 1, the second 0.7 to 0.85.
        var share = (1 - tiles) / Math.Max(Lines.Count, 1);
        for (var i = 0; i < Lines.Count; i++)
        {
            // Line has already set the smaller LineSize, so the size is raised here, once it is
            // certain that no tiles share the space.
            if (tiles == 0)
                Lines[i].Need<Label>().Size = LoneLineSize;
            contents.Add(Lines[i].Spanning(new(0, 1 - (i + 1) * share), new(1, 1 - i * share)));
        }
        return contents;
    }

    private RectNode Availability() => new("Available")
    {
        Kit.Words(AvailableKey, 31, Anchor.Middle, Plum).AlongTop(40),
        Controls.Countdown.Rect.AlongBottom(52),
    };
}
