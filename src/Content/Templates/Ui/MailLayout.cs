/*
 * Builds the mail panel, the templates for its rows and gifts, and the badge for a button that
 * leads to it. MailPanel makes the list and, through Letter, the popup of a single letter, which
 * is added to the same panel and handed to its component. Rows come from MailItem and gifts from
 * MailReward, both passed as templates, with an empty node to receive them. Text that comes from a
 * letter gets its label from Literal.
 */
using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Ui.Mail;
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Templates;

/// <summary>The list of letters, and one of them opened. What a letter says is drawn as it stands, never as markup.</summary>
[Catalog]
public static class MailLayout
{
    private const string Ink = "483A75";
    private const string Faint = "9A8B86";

    public static RectNode MailPanel(World world)
    {
        GameIcons.Need(world);
        var kit = Kit.Of(world);
        var letters = new RectNode("Letters") { new ColumnGroup { Spacing = 14, ControlsWidth = true, ExpandsMembers = false }, FitHeight() };
        var empty = Empty(kit);
        // The notice for an empty list lies in the window beside the list, and the panel component
        // gets it too, so that it can be shown or hidden.
        var window = Popups.Window(kit, 860, Localization.MainUI.MAIl, out var close, Kit.Scrolling("List", letters).Filling(top: 70, bottom: 10), empty);
        var letter = Letter(world, kit, out var popup);
        var panel = Popups.Over(window, new MailPanel
        {
            ShowDuration = 0.2f, HideDuration = 0.15f, CloseButtons = [close], NoMessagesTitle = empty, ContentParent = letters, LetterPopup = popup,
            ItemTemplate = world.Assets.Template(MailItem),
        });
        panel.Add(letter);
        return panel;
    }

    public static RectNode MailItem(World world)
    {
        var kit = Kit.Of(world);
        var closed = kit.Icon("letter", 124).Pinned(Anchor.Left, 22);
        // The badge is a child of the closed letter, so it goes away with it. The open letter lies
        // in the very same place.
        closed.Add(kit.Badge().Pinned(Anchor.TopRight, 14, 4));
        var opened = kit.Icon("letter-open", 124).Pinned(Anchor.Left, 22);
        // The text begins 30 after the icon, which ends at 22 + 124 = 146, and stops before the
        // arrow on the right. Literal would let the title shrink to 46 * 0.6 = 27.6; here it stops
        // at 34 and is abridged instead.
        var title = Literal(kit, 46, Ink, out var titleText).Filling(left: 176, right: 96, top: 16, bottom: 66);
        (titleText.Abridges, titleText.SmallestSize) = (true, 34);
        var date = Literal(kit, 32, Kit.Brown, out var dateText).Filling(left: 176, right: 96, top: 102, bottom: 18);
        return new RectNode
        {
            new Image { Sprite = world.Drawings["ui/slot"].Whole }, new RectClip(),
            new MailItemButton { TitleText = titleText, DateText = dateText, Notifier = closed, ClaimedObject = opened },
            closed, opened, title, date, kit.Icon("next", 64).Pinned(Anchor.Right, -28),
        }.Sized(790, 170);
    }

    public static RectNode MailReward(World world)
    {
        var prize = Kit.Of(world).Prize("slot", out _, out var picture, out var amount);
        // A second, blank picture that fills the frame up to a border of 16. The view gets both
        // and can use either the usual icon or this one.
        var whole = Kit.Blank();
        prize.Add(new RectNode("Whole") { whole }.Filling(16, 16, 16, 16));
        return new RectNode
        {
            new MailRewardView { Icon = picture, FullSpaceIcon = whole, CountText = amount },
            new RectNode("Field") { prize }.Sized(RewardViews.Size.X, RewardViews.Size.Y).Scaled(0.95f),
        };
    }

    /// <summary>For a button that leads to the mail.</summary>
    public static void AddBadge(Kit kit, RectNode button)
    {
        var badge = kit.Badge().Pinned(Anchor.TopRight, 14, 14).Asleep();
        button.Add(badge);
        // The component sits on the button and not on the badge, which is asleep and could not
        // wake itself.
        button.Add(new MailBadge { Badge = badge });
    }

    private static RectNode Letter(World world, Kit kit, out MailPopup popup)
    {
        var (closed, opened) = (kit.Icon("letter", 170).Pinned(Anchor.TopLeft, 24, -60), kit.Icon("letter-open", 170).Pinned(Anchor.TopLeft, 24, -60));
        var heading = Literal(kit, 54, Ink, out var title).Spanning(Anchor.TopLeft, Anchor.TopRight, 220, 64, 30, -186);
        title.Abridges = true;
        var date = Literal(kit, 32, Faint, out var sendTime).Spanning(Anchor.TopLeft, Anchor.TopRight, 220, 188, 30, -232);
        var text = Literal(kit, 40, Ink, out var description);
        // Undoes the shrinking that Literal allows, which would go down to 24. A long letter keeps
        // its size and is scrolled.
        description.SmallestSize = description.Size;
        var gifts = new RectNode("Gifts") { new GridLayout { CellSize = new(236, 236), Spacing = new(10, 10), ChildAlignment = Anchor.Top } };
        // The page grows with the text and the gifts below it, and that height is what the list
        // scrolls. The gifts start empty and are filled from the reward template.
        var page = new RectNode("Page") { new ColumnGroup { Spacing = 36, ControlsWidth = true, ControlsHeight = true }, FitHeight(), text, gifts };
        // The 200 at the bottom keeps the list clear of the claim button, which reaches up to 10 +
        // 170 = 180.
        var list = Kit.Scrolling("List", page).Filling(left: 34, right: 34, top: 262, bottom: 200);
        var claim = Claim(kit, out var claimButton);
        var window = Popups.Window(
            kit, 1040, Localization.MainUI.MAIl, out var close, closed, opened, heading, date, list, claim.Pinned(Anchor.Bottom, 0, 10));
        popup = new MailPopup
        {
            ShowDuration = 0.2f, HideDuration = 0.15f, CloseButtons = [close], Title = title, SendTime = sendTime, Description = description,
            ClaimButton = claimButton, RewardTemplate = world.Assets.Template(MailReward), ContentParent = gifts,
            LetterClosedIcon = closed, LetterOpenedIcon = opened, Page = list.Need<ScrollView>(),
        };
        // The letter starts unseen and untouchable instead of asleep. It ignores the groups above
        // it, so the fading of the panel does not change its own state.
        var hidden = new CanvasGroup { Alpha = 0, BlocksRayCasts = false, Interactable = false, IgnoresParentGroups = true };
        return new RectNode("MailPopup") { hidden, popup, Kit.Shade(), window }.Filling();
    }

    /// <summary>
    /// The button and the check mark share one place. The button's own state decides which is
    /// shown: the button itself while it is on, the check once it is off.
    /// </summary>
    private static RectNode Claim(Kit kit, out DefaultButton button)
    {
        var claim = kit.Captioned("Claim", Localization.Backpack.CLAIM, 520, 170, ButtonLook.Go, out button);
        var done = kit.Icon("check", 150).Asleep();
        button.OnStateObjects.Add(claim);
        button.OffStateObjects.Add(done);
        return new RectNode("Answer") { claim, done }.Sized(520, 170);
    }

    private static RectNode Empty(Kit kit)
    {
        var words = kit.Words(Localization.Settings.NO_MESSAGES, 46, Anchor.Middle, Faint).Sized(660, 200).Pinned(Anchor.Middle, 0, -170);
        words.Need<Label>().Wraps = true;
        return new RectNode("No letters")
        {
            kit.Icon("letter-open", 300).Pinned(Anchor.Middle, 0, 110), words,
        }.Filling();
    }

    /// <summary>
    /// For words that come from outside. They are not read as markup, they wrap, and they may
    /// shrink to 0.6 of their size; callers that want another limit set it afterwards.
    /// </summary>
    private static RectNode Literal(Kit kit, float size, string color, out Label label)
    {
        var node = kit.Words("", size, Anchor.Left, color);
        label = node.Need<Label>();
        (label.IsLiteral, label.Wraps, label.SmallestSize) = (true, true, size * 0.6f);
        return node;
    }

    private static ContentFitter FitHeight() => new() { Height = true };
}
