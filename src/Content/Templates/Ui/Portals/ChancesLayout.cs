/*
 * Builds the window that lists the chances by rarity. Window makes the rows and the level switch
 * first, since the sheet takes its height and contents from them, then hands the same objects to
 * ChancesInfoWindow and lets PortalLayout.Cover put everything on one node. The texts and bars
 * start empty here; the controllers get references to them to fill in later.
 */
using Zorvel.Content.Ui;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Shop.Portals;

namespace Zorvel.Content.Templates;

/// <summary>The portal's odds: a row for each rarity, under two arrows for the level.</summary>
internal static class ChancesLayout
{
    private const float RowHeight = 98;

    public static ChancesInfoWindow Window(Kit kit)
    {
        // ToList matters: the rows are read for the sheet's height, for its contents and for the
        // window. A lazy query would build new rows on each reading, and the window would then
        // write to rows that nobody sees.
        var rows = Enum.GetValues<ItemRarity>().Where(static rarity => rarity != ItemRarity.None).Select(_ => Row(kit)).ToList();
        var levels = LevelSwitch(kit);
        var ribbon = kit.Ribbon().Pinned(Anchor.Top, 0, 70).Saying(Localization.Rarity.CHANCES);
        var close = kit.CloseButton().Pinned(Anchor.TopRight, 30, 40).With(out DefaultButton closeButton);
        close.Name = "Close chances";
        // Five rows, for example, would put the last at -190 - 4 * 98 = -582 and make the sheet 5
        // * 98 + 320 = 810 high.
        var sheet = kit.Panel(rows.Select(static (row, line) => row.Rect.Pinned(Anchor.Top, 0, -190 - line * RowHeight)).Prepend(levels.Rect))
            .Sized(920, rows.Count * RowHeight + 320);
        sheet.Add(ribbon);
        sheet.Add(close);
        var window = new ChancesInfoWindow
        {
            ShowDuration = 0.2f, HideDuration = 0.15f, BumpScale = true, BumpScaleTarget = sheet, CloseButtons = [closeButton], InfoSwitch = levels, Rows = rows,
        };
        PortalLayout.Cover("Odds", window, Kit.Shade(), sheet);
        return window;
    }

    private static LevelInfoSwitchController LevelSwitch(Kit kit)
    {
        var text = kit.Title("", 76, out var level, Kit.Yellow).Sized(320, 100);
        var levels = new LevelInfoSwitchController { LeftButton = Arrow("Lower level", -1), RightButton = Arrow("Higher level", 1), LevelText = level };
        _ = new RectNode("Level") { levels, text, levels.LeftButton.Node, levels.RightButton.Node }.Sized(600, 116).Pinned(Anchor.Top, 0, -50);
        return levels;

        DefaultButton Arrow(string name, int side)
        {
            // Both arrows share one drawing that points right, so side -1 turns it by 180 degrees
            // and places it at -240.
            var node = kit.BareButton(name, 130, 116, ButtonLook.Plain, null, kit.Icon("next", 66).Turned(side > 0 ? 0 : 180)).At(side * 240, 0);
            var button = new DefaultButton { OffStateObjects = [kit.Coat(node, ButtonLook.Locked)] };
            node.Add(button);
            return button;
        }
    }

    private static RarityInfoItem Row(Kit kit)
    {
        var picture = Kit.Blank();
        var fill = kit.Coloured("name-plate", 0.36f, "FFFFFF").Filling();
        var bar = new ProgressBar(fill) { LeastWidth = 26, Value = 0 };
        // The left inset of 104 clears the 86 wide square, and the right one of 220 equals the
        // width of the chance.
        var name = kit.Words("", 44, Anchor.Left).Filling(104, 0, 220, 34);
        var chance = kit.Words("", 50, Anchor.Right).Sized(220, 70).Pinned(Anchor.Right, -6);
        var row = new RarityInfoItem { NameText = name.Need<Label>(), ChanceText = chance.Need<Label>(), Picture = picture, Bar = bar, BarFill = fill.Need<Image>() };
        var track = new RectNode("Bar") { bar, kit.Coloured("name-plate", 0.36f, "D9C8B4").Filling(), fill }.Filling(104, 56, 230, 8);
        _ = new RectNode("Rarity") { row, new CanvasGroup(), new RectNode("Square") { picture }.Sized(86, 86).Pinned(Anchor.Left), name, track, chance }
            .Sized(780, RowHeight - 8);
        return row;
    }
}
