/*
 * Builds an offer as a full-screen window whose rows are stacked up from the bottom edge, with the
 * picture in the height that remains. Build has StackUp place the buy button, time, tiles and
 * lines, then sizes the spotlight and places the sticker by what is left. Popups.Over finally
 * wraps the window and the panel. Lines, tiles and sticker must be added before Build, since later
 * ones would not be placed.
 */
using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;
using Zorvel.Offers;
using Zorvel.Services;

namespace Zorvel.Content.Templates;

/// <summary>An offer that fills the screen. Its picture takes the room that the rest leaves.</summary>
internal sealed class OfferPopupSheet(World world, string titleKey, string drawing) : OfferSheet(world, titleKey, drawing, ButtonHeight)
{
    private const float Width = 960;
    private const float Height = 1360;
    private const float ButtonHeight = 170;
    private const float LineHeight = 76;
    private const float TileHeight = 176;

    /// <summary>
    /// Made once along with the sheet, because callers hand it to their panel before Build runs;
    /// Build then places this same button.
    /// </summary>
    public DefaultButton CloseButton { get; } = NoThanks(Kit.Of(world));

    protected override float LineSize => 40;

    /// <summary>The grey way out of an offer.</summary>
    public static DefaultButton NoThanks(Kit kit)
    {
        kit.Captioned("No, thanks", Localization.MainUI.NO_THANKS, 420, 116, ButtonLook.Locked, out var button);
        button.Node.Add(new EscapeKey());
        return button;
    }

    public RectNode Build(OfferPanel panel)
    {
        var sheet = new RectNode("Sheet") { Kit.Sheet("card-offer", 1.4f) }.Sized(Width, Height);
        var light = new RectNode("Light") { new RectClip() }.Filling(32, 36, 32, 50);
        sheet.Add(light);
        // The light joins the sheet before the rows, so it comes first among the children, but it
        // can be filled only now that their height is known.
        var filled = StackUp(sheet);
        // For the starter pack, with time and tiles but no lines, 64 + 182 + 88 + 188 = 522 is
        // filled and 1360 - 522 - 80 = 758 is left. The spotlight is then 758 wide and centred 44
        // + 379 = 423 below the top.
        var room = Height - filled - 80;
        light.Add(Spotlight(MathF.Min(room, 780)).Pinned(Anchor.Top, 0, -44 - room / 2));
        if (StickerNode != null)
            sheet.Add(StickerNode.Pinned(Anchor.TopRight, -84, -room * 0.55f).Pivoted(Anchor.Middle));
        sheet.Add(Kit.Ribbon().Sized(760, 140).Pinned(Anchor.Top, 0, 70).Saying(TitleKey));
        sheet.Add(SoldMark(480));
        var window = new RectNode("Window")
        {
            Kit.RayWheel("FFB02E", 0.4f, 1300, -3, fillsWindow: true).At(0, 150), sheet, CloseButton.Rect.Pinned(Anchor.Bottom, 0, -156),
        }.Sized(Width, Height).Pinned(Anchor.Middle, 0, 30);
        (panel.ShowDuration, panel.HideDuration) = (0.25f, 0.2f);
        return Popups.Over(window, panel);
    }

    /// <returns>How high it all reaches.</returns>
    private float StackUp(RectNode sheet)
    {
        // Where the next row's lower edge goes. Put raises it by the row's height and a gap of 12,
        // so the calls below run from the bottom row to the top one, and the result includes the
        // last gap.
        var height = 64f;
        Put(Controls.BuyButton.Rect, 680, ButtonHeight);
        if (IsTimed)
            Put(Availability(), 800, 76);
        if (Tiles.Count > 0)
            Put(TileRow(MathF.Min(176, 790f / Tiles.Count), TileHeight), 860, TileHeight);
        // Reversed because rows grow upwards: the line that was added first has to be placed last
        // to stand on top.
        foreach (var line in Enumerable.Reverse(Lines))
            Put(line, 850, LineHeight);
        return height;

        void Put(RectNode row, float width, float rowHeight)
        {
            sheet.Add(row.Sized(width, rowHeight).Pinned(Anchor.Bottom, 0, height));
            height += rowHeight + 12;
        }
    }

    private RectNode Availability() => new("Available")
    {
        new RowGroup { ControlsWidth = true, ChildAlignment = Anchor.Middle, Spacing = 30 },
        Kit.Words(AvailableKey, 40, Anchor.Middle, Plum),
        Controls.Countdown.Rect.Sized(300, 60),
    };
}
