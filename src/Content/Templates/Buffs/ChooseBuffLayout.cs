/*
 * Lays out the window that offers two buffs, shows the owned ones in a strip and has a button to
 * reroll. ChooseBuffPanel below builds the pieces first, because the component of the same name
 * needs their labels, cards and button, and then stacks them around the middle of the window.
 * Strip and Reroll return one part and wire up the component that drives it. Texts are left empty
 * here and reach those components as labels.
 */
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Ui.Buffs;
using Zorvel.Ui.Buttons;

namespace Zorvel.Content.Templates;

/// <summary>The window in which the player takes one of two buffs.</summary>
[Catalog]
public static class ChooseBuffLayout
{
    private const string RerollPlacement = "ad_rewarded_rerollBuff";
    private const float Width = 1020;
    /// <summary>
    /// Five slots with gaps of 12 take 5 * 134 + 4 * 12 = 718 of the 720 that the row is given; a
    /// sixth wouldn't fit.
    /// </summary>
    private const int Slots = 5;

    /// <summary>The evolved weapon is seen for a moment; taps already end at the window.</summary>
    private const float SecondsToAdmire = 0.25f;

    public static RectNode ChooseBuffPanel(World world)
    {
        var kit = Kit.Of(world);
        GameIcons.NeedFolder(world, "buffs");
        foreach (var icons in GameIcons.Config.Weapons)
            _ = world.Drawings[icons.BuffWindow];
        ChooseBuffButton[] cards = [BuffCards.Card(world, "Left card"), BuffCards.Card(world, "Right card")];
        var row = new RectNode("Cards") { new RowGroup { Spacing = 18, ChildAlignment = Anchor.Middle }, cards[0].Rect, cards[1].Rect };
        var banner = kit.Banner(out var title);
        var hint = kit.Title("", 44, out var description, Kit.Cream);
        var reroll = Reroll(kit, out var rerollTitle);
        var strip = Strip(world, out var owned);
        // Heights are measured from the middle and leave little room. The cards reach from 550
        // down to -250, the hint above begins at 578, the strip spans -290 to -540, and the reroll
        // button starts at -600. A taller card needs the others moved. The window begins fully
        // transparent.
        return new RectNode
        {
            new IDComponent(),
            new CanvasGroup { Alpha = 0 },
            new ChooseBuffPanel
            {
                Delay = SecondsToAdmire, ShowDuration = 0.2f, HideDuration = 0.35f, Title = title, DescriptionTitle = description,
                RerollTitle = rerollTitle, RewardRerollButton = reroll, Cards = cards, ExistBuffs = owned,
            },
            Kit.Cloth("1B1233F4"),
            kit.Glow("8D7DF0", 1700, 0.5f).At(0, 160),
            kit.RayWheel("8D7DF0", 0.45f, 1200, 4, fillsWindow: true).At(0, 160),
            banner.At(0, 740),
            hint.Sized(Width, 60).At(0, 608),
            row.Sized(Width, BuffCards.Height).At(0, 150),
            strip.At(0, -415),
            reroll.Rect.At(0, -680),
        }.Filling();
    }

    private static RectNode Strip(World world, out ExistBuffsUI owned)
    {
        var weapon = Kit.Blank();
        var heading = Kit.Of(world).Title("", 46, out var title, Kit.Gold, Anchor.Left);
        // Spread into a collection at once, so that the views the component fills are the very
        // ones whose nodes go into the row below.
        owned = new ExistBuffsUI { WeaponTypeImage = weapon, TitleText = title, Views = [.. Enumerable.Range(0, Slots).Select(_ => BuffCards.Slot(world))] };
        return new RectNode("Owned")
        {
            owned,
            Kit.Of(world).Drawing("ui/strip"),
            new RectNode("Weapon") { weapon }.Sized(220, 180).Pinned(Anchor.Left, 24, 4),
            heading.Sized(720, 56).Pinned(Anchor.TopLeft, 268, -20),
            new RectNode("Slots") { new RowGroup { Spacing = 12 }, owned.Views.Select(static view => view.Node) }.Sized(720, BuffCards.SlotSize).Pinned(Anchor.BottomLeft, 266, 30),
        }.Sized(Width, 250);
    }

    private static DefaultRewardButton Reroll(Kit kit, out Label title)
    {
        var (video, tickets) = kit.VideoOrTicket(104);
        var offer = new RectNode("Offer")
        {
            new RowGroup { ControlsWidth = true, ChildAlignment = Anchor.Middle, Spacing = 12 }, video, tickets.Rect, kit.Title("", 72, out title),
        }.Filling();
        // Asleep while the offer is awake, which matches the two sets given to the button: the
        // offer is its default look, the clock its loading one.
        var loading = kit.Clock(100).Asleep();
        var button = new DefaultRewardButton(RerollPlacement)
        {
            RewardLoaderStatesRoot = video, TicketsGroup = tickets, DefaultObjects = [offer], LoadingObjects = [loading],
        };
        // Both looks lie in the same bare button, and the reward component joins them last; the
        // caller finds the node through its Rect.
        kit.BareButton("Reroll", 560, 160, ButtonLook.Video, null, offer, loading).Add(button);
        return button;
    }
}
