/*
 * Builds the windows that InventoryLayout hangs over its page: comparing two items, raising a
 * slot, the result of a sale, and the backpack. Each public method makes the parts, stacks them in
 * a frame from Popups.Window, and passes the labels and buttons to a popup component through Open.
 * The words that change are made empty and filled by that component. Description, Card, Next and
 * Prize are the shared pieces; Values, Line and Row only arrange what they are given.
 */
using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;
using Zorvel.Meta.Backpack;
using Zorvel.Services;
using Zorvel.Shop.Inventory;
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Templates;

/// <summary>The windows that open over the inventory.</summary>
internal static class InventoryPopups
{
    /// <summary>
    /// Fits the 240 picture of a card with 30 to spare above and below, and its three lines, the
    /// last of which ends at 186 + 80 = 266.
    /// </summary>
    private const float CardHeight = 300;

    /// <summary>Where the words begin beside the picture of a card.</summary>
    private const float Beside = 290;

    /// <summary>
    /// Shows the worn item above the chosen one, in two cards of the same make. The first takes 116
    /// to 416 from the top and the second 502 to 802, with a heading over each.
    /// </summary>
    public static BigStuffPopUp Comparison(Kit kit)
    {
        var (worn, chosen) = (Description(kit), Description(kit));
        var apply = kit.Switchable("Put on", Localization.Inventory.EQUIP, 520, 150, ButtonLook.Go);
        var window = Popups.Window(
            kit, 1100, out var title, out var close,
            Row(kit.Words(Localization.Inventory.CURRENT_EQUIPMENT, 42, Anchor.Left, Kit.Brown), 56, 56), Row(worn.Rect, 116, CardHeight),
            Row(kit.Words(Localization.Inventory.NEW, 42, Anchor.Left, Kit.Brown), 442, 56), Row(chosen.Rect, 502, CardHeight),
            apply.Rect.Pinned(Anchor.Bottom, 0, 20));
        return Open("Comparison", window, new BigStuffPopUp
        {
            CloseButtons = [close], Frame = window, Title = title, AppliedStuffView = worn, ChosenStuffView = chosen, ApplyButton = apply,
        });
    }

    public static SlotPopUp Slot(Kit kit)
    {
        var description = Description(kit);
        var designs = kit.Tray("Designs needed", 380, 110, out var design, out var designsText);
        var max = kit.Switchable("Max level", Localization.Inventory.TO_THE_MAX, 380, 150, ButtonLook.Upgrade);
        var up = kit.Switchable("Level up", Localization.Inventory.LEVEL_UP, 380, 150, ButtonLook.Upgrade);
        // The rows are placed by hand, so a change of one height means moving those below it. The
        // last line is measured from the bottom instead: from 20 to 170, which is the 150 of its
        // buttons.
        var window = Popups.Window(
            kit, 1060, out var title, out var close,
            Row(kit.Title("", 84, out var level, Kit.Gold), 56, 100), Row(description.Rect, 166, CardHeight),
            Row(kit.Words(Localization.Inventory.UPGRADE_THE_SLOT, 44, Anchor.Middle, Kit.Brown), 490, 56),
            Row(kit.Sentence(Localization.Inventory.SLOT_HINT, 29, Anchor.Middle), 544, 84),
            Row(Line(designs, kit.Tray("dust", 380, 110, out var dustText)), 640, 110),
            Line(max.Rect, up.Rect).Spanning(Anchor.BottomLeft, Anchor.BottomRight, top: -170, bottom: 20));
        // The title of the button is looked up among the children of its node, as Switchable does
        // not hand it out. The button must therefore contain a label, and the search must come
        // upon the right one.
        return Open("Slot", window, new SlotPopUp
        {
            CloseButtons = [close], Frame = window, SlotNameTitle = title, LvlNumText = level, Description = description, DrawingImage = design,
            DesignsNumText = designsText, DustNumText = dustText, MaxLevelButton = max,
            MaxLevelTitle = max.Node.GetInChildren<Label>()!, LevelUpButton = up,
        });
    }

    public static SellResultWindow Sale(Kit kit)
    {
        // Built once by ToList, because both the grid and the window read them. A lazy query would
        // give the window cells that are not on the screen.
        var cells = Enumerable.Range(0, 4).Select(_ => Prize(kit, Localization.Inventory.DESIGNS)).ToList();
        var dust = Prize(kit, Localization.Reward.DUST);
        // The icon node is made only to borrow its sprite; it is not added to the tree.
        dust.Preview.Sprite = kit.Icon("dust").Need<Image>().Sprite;
        var grid = new RectNode("Prizes")
        {
            new GridLayout { CellSize = new(240, 220), Spacing = new(18, 18), ChildAlignment = Anchor.Middle }, cells.Append(dust).Select(static cell => cell.Rect),
        };
        var claim = kit.Switchable("Claim", Localization.Inventory.CLAIM, 520, 150, ButtonLook.Go);
        var window = Popups.Window(kit, 860, Localization.Inventory.YOU_RECEIVED, out var close, grid.Filling(top: 60, bottom: 190), claim.Rect.Pinned(Anchor.Bottom, 0, 20));
        // Claim is also one of the close buttons, so taking the prizes and leaving the window are
        // the same act. The dust cell is in the grid but not among DesignCells; the window gets
        // just its label.
        return Open("Sale", window, new SellResultWindow { CloseButtons = [close, claim], DesignCells = cells, DustText = dust.CountText });
    }

    public static BackpackPopup Backpack(Kit kit)
    {
        var next = Next(kit, out var nextText);
        var card = Card(
            kit, kit.Icon("backpack"), kit.Words(Localization.Backpack.TRUSTY_BACKPACK, 46, Anchor.Left),
            kit.Words(Localization.Backpack.CAPACITY, 36, Anchor.Left, Kit.Brown), Values(kit.Icon("coin", 72), kit.Title("", 64, out var capacity), next));
        var upgrade = kit.Switchable("Upgrade backpack", Localization.Inventory.LEVEL_UP, 520, 150, ButtonLook.Upgrade);
        var gears = kit.Tray("gear", 380, 110, out var gearsText);
        var (invitation, costs) = (kit.Words(Localization.Inventory.UPGRADE_THE_SLOT, 44, Anchor.Middle, Kit.Brown), Line(gears, kit.Tray("gem", 380, 110, out var gemsText)));
        var window = Popups.Window(
            kit, 1100, Localization.Backpack.BACKPACK_SLOT, out var close,
            Row(kit.Title("", 84, out var level, Kit.Gold), 56, 100), Row(card, 166, CardHeight),
            Row(kit.Sentence(Localization.Backpack.BACKPACK_DESCRIPTION, 32, Anchor.Middle), 478, 124, 70, 70),
            Row(invitation, 612, 56), Row(costs, 680, 110), upgrade.Rect.Pinned(Anchor.Bottom, 0, 20));
        // UpgradeObjects gathers what concerns the next level: the coming capacity, the invitation
        // and the costs. The tray of gears is handed over by itself as well, though it lies within
        // the costs, so it can be treated apart from the gems.
        return Open("Backpack popup", window, new BackpackPopup
        {
            CloseButtons = [close], Frame = window, UpgradeButton = upgrade, ButtonTitle = upgrade.Node.GetInChildren<Label>()!, LevelTitle = level,
            CurrentCapacityTitle = capacity, NextCapacityTitle = nextText, GemCostTitle = gemsText, GearCostTitle = gearsText,
            GearCostObject = gears, UpgradeObjects = [next, invitation, costs],
        });
    }

    /// <summary>
    /// One card for any kind of item: it holds both the attack and the health icon, and both
    /// arrows, and the view has a reference to each. The arrows start asleep.
    /// </summary>
    private static PlayerStuffDescriptionView Description(Kit kit)
    {
        var (attack, health) = (kit.Icon("attack", 72), kit.Icon("health", 72));
        var (up, down) = (kit.Icon("better", 60).Asleep(), kit.Icon("worse", 60).Asleep());
        var (picture, next) = (kit.Piece(), Next(kit, out var nextText));
        var (name, effect) = (kit.Words("", 44, Anchor.Left), kit.Words("", 36, Anchor.Left, Kit.Brown));
        // Card sets the size and place of what it gets, so the picture needs none here. Its right
        // edge comes to 150 + 120 = 270, and the words begin 20 further on.
        var card = Card(
            kit, picture.Rect, kit.Title("", 54, out var rarity, alignment: Anchor.Left), name,
            Values(attack, health, effect, kit.Title("", 60, out var number), up, down, next));
        var view = new PlayerStuffDescriptionView
        {
            Picture = picture, RarityNameText = rarity, DescText = name.Need<Label>(), EffectDescText = effect.Need<Label>(), EffectNumText = number,
            AttackIcon = attack, HealthIcon = health, ArrowUp = up, ArrowDown = down, UpgradeValues = next, LevelUpText = nextText,
        };
        card.Add(view);
        return view;
    }

    /// <summary>A picture with three lines beside it.</summary>
    private static RectNode Card(Kit kit, RectNode picture, RectNode first, RectNode second, RectNode third) => new("Card")
    {
        kit.Sheet("slot"),
        picture.Sized(240, 240).Pinned(Anchor.TopLeft, 150, -150).Pivoted(Anchor.Middle),
        Row(first, 36, 66, Beside, 24), Row(second, 108, 60, Beside, 24), Row(third, 186, 80, Beside, 24),
    };

    /// <summary>What a value will be after an upgrade.</summary>
    private static RectNode Next(Kit kit, out Label value) => Values(kit.Icon("becomes", 48), kit.Title("", 60, out value, Kit.Gain));

    /// <summary>
    /// A cell with a fixed name under it. The picture and the amount belong to the DesignItemUI,
    /// while the name is set here for good from its key.
    /// </summary>
    private static DesignItemUI Prize(Kit kit, string nameKey)
    {
        var prize = kit.NamedPrize("slot", out var picture, out var amount, out var name);
        name.Rect.Saying(nameKey);
        var cell = new DesignItemUI { Preview = picture, CountText = amount };
        prize.Add(cell);
        return cell;
    }

    /// <summary>
    /// ControlsWidth lets the group set the widths of its members, so words and icons need no size
    /// of their own. Line lacks it, and its members must come with a size.
    /// </summary>
    private static RectNode Values(params IEnumerable<RectNode> cells) =>
        new("Line") { new RowGroup { ControlsWidth = true, Spacing = 10, ChildAlignment = Anchor.Left }, cells };

    private static RectNode Line(params IEnumerable<RectNode> cells) => new("Line") { new RowGroup { Spacing = 18, ChildAlignment = Anchor.Middle }, cells };

    /// <summary>
    /// Stretches a node across the window at a distance from the top. Both edges are anchored to
    /// the top, so the lower one is a negative inset: top 116 and height 300 give -416.
    /// </summary>
    private static RectNode Row(RectNode node, float top, float height, float left = 10, float right = 10) =>
        node.Spanning(Anchor.TopLeft, Anchor.TopRight, left, top, right, -top - height);

    /// <summary>
    /// Returns the popup with its own type and not its node, so the caller can wire it first and
    /// place its Rect afterwards. The window itself is raised by 60.
    /// </summary>
    private static T Open<T>(string name, RectNode window, T popup) where T : BaseWindow => Popups.Within(name, window.At(0, 60), popup).OverTabs();
}
