/*
 * Builds the node tree of the equipment page in code and hands its parts to the components that
 * run it. Page is the entry: it makes the stage, the list, the buttons and the popups, gives them
 * to one PlayerStuffWindow, and then places their nodes. Helpers such as Stage, List and Backpack
 * return a component whose node is reached through Rect, so a part that is wired but not placed in
 * the tree would be missing from the page. ItemRow stands apart, as the template for the rows of
 * the list.
 */
using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Meta.Backpack;
using Zorvel.Services;
using Zorvel.Shop.Inventory;
using Zorvel.Ui.Counters;

namespace Zorvel.Content.Templates;

/// <summary>The page with the hero and his equipment.</summary>
[Catalog]
public static class InventoryLayout
{
    private const float Margin = 30;
    private const float SlotSide = 210;
    private const float CellSide = 176;
    /// <summary>
    /// From one cell to the next, and also the height of a row. It leaves 187 - 176 = 11 between
    /// cells, just enough for an arrow that sticks out by 10.
    /// </summary>
    private const float CellStep = 187;

    /// <summary>Around the cells of the list, for the arrows at their corners.</summary>
    private const float CellRim = 14;

    /// <summary>
    /// The order counts: Stage puts the first two on the left and the last two on the right, and
    /// Designs lines up its trays in the same order.
    /// </summary>
    private static readonly PlayerStuffType[] Kinds =
        [PlayerStuffType.TopClothes, PlayerStuffType.BodyClothes, PlayerStuffType.Weapon, PlayerStuffType.Booster];

    public static RectNode ItemRow(World world)
    {
        // ToList builds the cells once. A lazy query would make new ones each time it is read, and
        // the row component would hold other cells than those placed below.
        var cells = Enumerable.Range(0, PlayerStuffScroller.CountInRow).Select(_ => Cell(world, "Item", CellSide)).ToList();
        var row = new RectNode { new PlayerStuffScrollItemsRowUI { Items = cells } };
        // Centres the cells around the middle of the row: four of them would stand at -280.5,
        // -93.5, 93.5 and 280.5. The -4 lowers them a little, which leaves more room above for the
        // arrows.
        foreach (var (place, cell) in cells.Index())
            row.Add(cell.Rect.Pinned(Anchor.Middle, (place - (cells.Count - 1) / 2f) * CellStep, -4));
        return row;
    }

    internal static InventoryPageDefinition Page(World world, Kit kit)
    {
        GameIcons.Need(world);
        var stage = Stage(world, kit);
        var scroller = List(world, kit);
        // Must follow List, because the strip of designs is added to the node that the list gets
        // there.
        var designs = Designs(kit, scroller.List);
        var best = kit.Switchable("Equip the best", Localization.Inventory.EQUIP_BEST, 453, 112, ButtonLook.Go);
        var sell = kit.Switchable("Sell duplicates", Localization.Inventory.SELL_DUPLICATES, 453, 112, ButtonLook.Upgrade);
        var window = new PlayerStuffWindow
        {
            PlayerAppliedStuff = stage, Scroller = scroller, Designs = designs, ApplyBestButton = best, SellStuffButton = sell,
            SortInventoryButton = Sort(kit, out var sortTitle), SortTitle = sortTitle,
            BigStuffPopUp = InventoryPopups.Comparison(kit), SellResultWindow = InventoryPopups.Sale(kit),
            BackpackPopup = InventoryPopups.Backpack(kit), BackpackButton = Backpack(kit),
        };
        // The shelf starts 898 from the top, where the stage ends. The list is let out by CellRim
        // on both sides, so its cells can keep their margin while their arrows still fit inside.
        // The halo is 8 larger than its button on each side, hence its corner at 52, 50 against
        // 60, 58.
        var shelf = new RectNode("Shelf")
        {
            kit.Sheet("panel"),
            kit.Words(Localization.Inventory.INVENTORY, 60, Anchor.Left).Sized(390, 80).Pinned(Anchor.TopLeft, 66, -54),
            window.SortInventoryButton.Rect.Pinned(Anchor.TopRight, -60, -50),
            scroller.List.Rect.Filling(60 - CellRim, 148, 60 - CellRim, 182),
            Halo(kit, best).Pinned(Anchor.BottomLeft, 52, 50),
            best.Rect.Pinned(Anchor.BottomLeft, 60, 58),
            sell.Rect.Pinned(Anchor.BottomRight, -60, 58),
        };
        var page = new InventoryPageDefinition { StuffWindow = window };
        // The root is not kept in a variable, since the page component added to it is what the
        // caller gets. The popups were made earlier, the one for the slots inside Stage, and join
        // the tree here.
        _ = new RectNode("Inventory page")
        {
            new CanvasGroup(), page,
            new RectNode("Inventory")
            {
                window, kit.Backdrop("back-hero"), Header(kit), stage.Rect.AlongTop(898),
                window.BackpackButton.Rect.Pinned(Anchor.TopRight, -Margin, -716),
                shelf.Filling(18, 898, 18, 210),
                window.BigStuffPopUp.Rect, stage.SlotPopUp.Rect, window.SellResultWindow.Rect, window.BackpackPopup.Rect,
            }.Filling(),
        }.Filling();
        return page;
    }

    private static RectNode Header(Kit kit)
    {
        var title = kit.Ribbon().Sized(480, 130).Saying(Localization.Menu.HERO);
        var dust = kit.Counter("dust", "0", out var amount);
        dust.Add(new DustCurrencyCounterUI { Text = amount });
        return new RectNode("Header") { title.Pinned(Anchor.Top, 0, -30), dust.Pinned(Anchor.TopRight, -Margin, -56) }.AlongTop(170);
    }

    /// <summary>
    /// Makes the popup of the slots too, but does not place it; Page does that, so that it lies
    /// beside the stage and not within it.
    /// </summary>
    private static PlayerAppliedStuffWindow Stage(World world, Kit kit)
    {
        var slots = Kinds.ToDictionary(kind => kind, kind => Slot(world, kit, kind));
        var portrait = HeroPortraitLayout.Build(world);
        var node = new RectNode("Stage")
        {
            portrait.Rect.Pinned(Anchor.Top, -10, -730),
            kit.Counter("health", "", out var health).Sized(285, 72).Pinned(Anchor.Top, -151, -806),
            kit.Counter("attack", "", out var attack).Sized(285, 72).Pinned(Anchor.Top, 151, -806),
        };
        foreach (var (place, kind) in Kinds.Index())
        {
            var isLeft = place < 2;
            // Two columns, mirrored by the sign of the margin. Places 0 and 2 hang at -200, places
            // 1 and 3 at -452, which leaves 252 - 210 = 42 between the slots of a column.
            node.Add(slots[kind].Cell.Rect.Pinned(isLeft ? Anchor.TopLeft : Anchor.TopRight, isLeft ? Margin : -Margin, -200 - place % 2 * 252));
        }
        var stage = new PlayerAppliedStuffWindow
        {
            Slots = slots, Portrait = portrait, TotalHealthText = health, TotalDamageText = attack, SlotPopUp = InventoryPopups.Slot(kit),
        };
        node.Add(stage);
        return stage;
    }

    /// <summary>
    /// An ordinary cell with a plate for the level at its lower edge. The label starts empty and is
    /// returned with the cell, for the stage window to fill.
    /// </summary>
    private static (PlayerStuffItemUI Cell, Label Level) Slot(World world, Kit kit, PlayerStuffType kind)
    {
        var cell = Cell(world, $"Slot {kind}", SlotSide);
        var plate = new RectNode("Level") { kit.Sheet("bar-frame", 0.8f), kit.Title("", 36, out var level).Filling(16, 2, 16, 4) };
        cell.Node.Add(plate.Sized(148, 52).Pinned(Anchor.Bottom, 0, -22));
        return (cell, level);
    }

    /// <summary>
    /// Shared by the rows of the list and the slots of the stage, so a change here shows in both.
    /// Only the side differs.
    /// </summary>
    private static PlayerStuffItemUI Cell(World world, string name, float side)
    {
        var picture = Kit.Of(world).Piece();
        var cell = new PlayerStuffItemUI { Picture = picture, UpgradeArrow = Arrow(Kit.Of(world)) };
        _ = new RectNode(name) { new Image(), cell, picture.Rect.Filling(), cell.UpgradeArrow }.Sized(side, side);
        return cell;
    }

    /// <summary>
    /// Sticks out of the upper right corner by 10 and 6. It starts asleep, and its clip needs no
    /// call to play once the arrow is woken.
    /// </summary>
    private static RectNode Arrow(Kit kit) => new RectNode("Arrow")
    {
        new ClipPlayer { Clip = InventoryMotions.Beckon, StartsItself = true }, kit.Icon("better", 62),
    }.Sized(62, 62).Pinned(Anchor.TopRight, 10, 6).Asleep();

    private static PlayerStuffScroller List(World world, Kit kit)
    {
        var hint = new RectNode("Nothing to spare")
        {
            kit.Icon("chest", 190).Pinned(Anchor.Middle, 0, 90),
            kit.Sentence(Localization.Inventory.NOTHING_SPARE, 40, Anchor.Top).Sized(800, 130).Pinned(Anchor.Middle, 0, -90),
        }.Filling();
        // The list gets its rows from ItemRow, so RowHeight has to agree with the size of the
        // cells there. The hint is both handed to the scroller and added to its node.
        var scroller = new PlayerStuffScroller
        {
            List = new RecyclingList(), RowTemplate = world.Assets.Template(ItemRow), RowHeight = CellStep, EmptyHint = hint,
        };
        Kit.Scrolling("Items", new RectNode("Rows"), scroller.List, scroller).Add(hint);
        return scroller;
    }

    private static DesignsHolderUI Designs(Kit kit, RecyclingList list)
    {
        var strip = new RectNode("Designs")
        {
            new RowGroup { Spacing = 10, ChildAlignment = Anchor.Left },
            kit.Words(Localization.Inventory.DESIGNS, 32, Anchor.Left, Kit.Brown).Sized(196, 80),
        };
        // ToDictionary calls Design once for each kind, and each call also adds a tray to the
        // strip. With the title and the gaps that takes 196 + 4 * 172 + 4 * 10 = 924; one more
        // kind would need 182 more.
        var holder = new DesignsHolderUI { Cells = Kinds.ToDictionary(kind => kind, _ => Design()), List = list };
        strip.Add(holder);
        list.Node.Add(strip.Pivoted(Anchor.Bottom).AlongBottom(92, CellRim));
        return holder;

        DesignItemUI Design()
        {
            var tray = kit.Tray("Design", 172, 80, out var picture, out var count);
            var cell = new DesignItemUI { Preview = picture, CountText = count };
            tray.Add(cell);
            strip.Add(tray);
            return cell;
        }
    }

    private static DefaultButton Sort(Kit kit, out Label title)
    {
        // The title begins at 62, clear of the icon, which ends at 4 + 52 = 56. It is empty here
        // and goes out to the window as SortTitle.
        kit.BareButton("Sort", 490, 92, ButtonLook.Plain, null, kit.Icon("sort", 52).Pinned(Anchor.Left, 4), kit.Title("", 42, out title).Filling(left: 62))
            .With(out DefaultButton button);
        return button;
    }

    /// <summary>Shines around a button while it can be used.</summary>
    private static RectNode Halo(Kit kit, BaseButton button)
    {
        // Reads the size of the button, so the button must have been sized before.
        var halo = kit.Coloured("button-halo", 1, "FFFFFF").Sized(button.Rect.Size.X + 16, button.Rect.Size.Y + 16);
        button.OnStateObjects.Add(halo);
        return halo;
    }

    private static BackpackButton Backpack(Kit kit)
    {
        var caption = kit.Title("", 30).AlongBottom(36, -14).Saying(Localization.Backpack.BACKPACK);
        var node = kit.BareButton("Backpack button", 180, 166, ButtonLook.Plain, null, kit.Icon("backpack", 100).Pinned(Anchor.Top, 0, 8), caption);
        var button = new BackpackButton { UpgradeArrow = Arrow(kit) };
        node.Add(button);
        node.Add(button.UpgradeArrow);
        return button;
    }
}
