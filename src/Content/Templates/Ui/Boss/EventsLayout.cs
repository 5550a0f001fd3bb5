using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;
using Zorvel.Meta.Events;
using Zorvel.Services;
using Zorvel.Services.Ads;
using Zorvel.Ui.Battle;
using Zorvel.Ui.Counters;
using Zorvel.Ui.Widgets;

namespace Zorvel.Content.Templates;

/// <summary>The page that leads to the boss mode.</summary>
internal static class EventsLayout
{
    private const float Margin = 30;

    /// <summary>From the card's edge to what lies on it.</summary>
    private const float Inset = 46;

    private const float RewardsRow = 290;
    private const float RewardHeight = 116;

    public static EventPageDefinition Page(World world, Kit kit)
    {
        var view = Card(world, kit, out var offer, out var loading);
        var controller = new EventPageController { CanvasGroup = new CanvasGroup(), BossModeView = view, DefaultObjects = [offer], LoadingObjects = [loading] };
        var page = new EventPageDefinition { PageController = controller };
        var header = kit.Ribbon().Sized(480, 130).Saying(Localization.Menu.BOSS);
        _ = new RectNode("Events page")
        {
            controller.CanvasGroup, controller, page,
            kit.Backdrop("back-events"),
            header.Pinned(Anchor.Top, 0, -30),
            Wallet(kit).Pinned(Anchor.TopRight, -Margin, -56),
            view.Rect.Filling(Margin, 210, Margin, 356),
            ComingSoon(kit).Spanning(Anchor.BottomLeft, Anchor.BottomRight, Margin, -342, Margin, 222),
        }.Filling();
        return page;
    }

    private static BossModeView Card(World world, Kit kit, out Node offer, out Node loading)
    {
        var damage = BossLayout.HealthBar(kit);
        var poster = Poster(damage);
        var (rewards, elements) = Rewards(world, kit);
        var play = Play(kit, out var playTitle, out var keys, out var keysGroup, out var waiting).With(out DefaultButton playButton);
        var video = Video(kit, out var videos, out var videoIcon, out var tickets, out offer, out loading).With(out DefaultButton videoButton);
        var day = kit.Bar(1, out var dayFill, "bar-fill-energy");
        day.Add(kit.Icon("key", 80).Pinned(Anchor.Left, -24));
        var ribbon = new RectNode("Name") { kit.Sheet("ribbon"), kit.Title("", 60, out var title).Filling(72, 16, 72, 38) }.Sized(700, 116);
        var view = new BossModeView
        {
            TitleText = title, Poster = poster, DamageProgress = damage, Rewards = elements, KeyProgressSlider = dayFill,
            PlayButton = playButton, PlayButtonTitle = playTitle, PlayButtonAttempts = keys, AttemptsGroup = keysGroup, WaitingLook = waiting,
            AdsButton = videoButton, AdsButtonAttempts = videos, AdsImageRoot = videoIcon, TicketsGroup = tickets,
        };
        _ = new RectNode("Boss card")
        {
            kit.Sheet("card-keys", 1.2f), view,
            poster.Rect.Filling(26, 30, 26, RewardsRow + RewardHeight + 18),
            ribbon.Pinned(Anchor.Top, 0, 36),
            Row(day, 220, 56, left: Inset + 20),
            Row(new RectNode("Ways") { new RowGroup { ControlsWidth = true, Spacing = 18, ChildAlignment = Anchor.Middle }, video, play }, 50, 156),
            Row(rewards, RewardsRow, RewardHeight),
        };
        return view;
    }

    private static RectNode Row(RectNode row, float bottom, float height, float left = Inset) =>
        row.Spanning(Anchor.BottomLeft, Anchor.BottomRight, left, -bottom - height, Inset, bottom);

    private static BossPoster Poster(BossHealthBar damage)
    {
        var (frame, group) = (new RectNode("Picture").Filling(), new CanvasGroup { Alpha = 0 });
        var poster = new BossPoster { Frame = frame, Group = group };
        _ = new RectNode("Poster")
        {
            poster, new RectClip(), new PlainArea { Color = Color.Hex("3A1F5C") },
            new RectNode("Content") { group, frame, damage.Rect.Spanning(Anchor.BottomLeft, Anchor.BottomRight, 20, -154, 24, 18) }.Filling(),
            new RectNode("Edge") { new PlainArea { Color = Color.Hex(Kit.Plum) } }.AlongBottom(6),
        };
        return poster;
    }

    /// <summary>The two that only bosses give much of lie open; a button shows all four.</summary>
    private static (RectNode Row, List<(TooltipElement, Func<BossRewardPreview, int>)> Elements) Rewards(World world, Kit kit)
    {
        var elements = new List<(TooltipElement, Func<BossRewardPreview, int>)>();
        var more = kit.BareButton("All rewards", 190, RewardHeight, ButtonLook.Plain, null, kit.Icon("chest", 84).Pinned(Anchor.Middle, -30), kit.Icon("info", 52).Pinned(Anchor.Middle, 44))
            .With(out DefaultButton moreButton);
        var caption = kit.Title("", 46).Sized(230, RewardHeight).Pinned(Anchor.Left).Saying(Localization.MainUI.REWARD);
        var open = Line(Element("detail", static all => all.Chips), Element("gear", static all => all.Gears)).Filling(left: 240, right: 208);
        var all = Line(
            Element("detail", static all => all.Chips), Element("dust", static all => all.Dust), Element("gear", static all => all.Gears),
            Element("equipment", static all => all.Stuff));
        var tooltip = new RectNode("Tooltip")
        {
            new Tooltip { Toggle = moreButton }, new CanvasGroup { BlocksRayCasts = false },
            kit.Coloured("name-plate", 0.5f, "7A68DC").Sized(58, 58).Pinned(Anchor.BottomRight, -95, 12).Pivoted(Anchor.Middle).Turned(45),
            new RectNode("Board") { kit.Sheet("card-keys", 0.8f), all.Filling(24, 26, 24, 32) }.Filling(),
        }.Sized(928, RewardHeight + 58).Pinned(Anchor.BottomRight, 0, RewardHeight + 26);
        return (new RectNode("Reward row") { caption, open, more.Pinned(Anchor.Right), tooltip }, elements);

        RectNode Element(string icon, Func<BossRewardPreview, int> count)
        {
            var number = kit.Title("", 52, out var label).Filling(left: 110, right: 12, bottom: 4);
            var element = new TooltipElement { Count = label };
            elements.Add((element, count));
            return new RectNode(icon)
            {
                element, new LayoutElement { Width = 200, Grow = 1 }, new RectNode("Field") { kit.Sheet("strip", 0.8f) }.Filling(), kit.Icon(icon, 92).Pinned(Anchor.Left, 14), number,
            }.Sized(200, RewardHeight);
        }
    }

    private static RectNode Line(params IEnumerable<RectNode> cells) =>
        new("Line") { new RowGroup { ControlsWidth = true, Spacing = 16, ChildAlignment = Anchor.Middle }, cells };

    private static RectNode Play(Kit kit, out Label title, out Label keys, out CanvasGroup keysGroup, out Node waiting)
    {
        var count = kit.Fact("key", 48, out keys);
        count.Add(keysGroup = new CanvasGroup());
        var button = kit.BareButton("Fight", 450, 156, ButtonLook.Go, null, Line(kit.Title("", 68, out title), count.Sized(160, 80)).Filling());
        waiting = kit.Coat(button, ButtonLook.Locked);
        button.Add(new LayoutElement { Width = 450, Grow = 1 });
        return button;
    }

    private static RectNode Video(Kit kit, out Label count, out Node video, out UITicketsGroup tickets, out Node offer, out Node loading)
    {
        (var screen, tickets) = kit.VideoOrTicket(76);
        var clock = kit.Clock(80).Pinned(Anchor.Middle).Asleep();
        var caption = kit.Title("", 40).AlongTop(48).Saying(Localization.MainUI.PLAY);
        var face = new RectNode("Offer") { caption, Line(screen, tickets.Rect, kit.Title("", 52, out count)).AlongBottom(62) }.Filling();
        var button = kit.BareButton("Video for a key", 340, 156, ButtonLook.Video, null, face, clock);
        button.Add(new LayoutElement { Width = 340 });
        (video, offer, loading) = (screen, face, clock);
        return button;
    }

    private static RectNode Wallet(Kit kit)
    {
        var counter = kit.Counter("key", "0", out var text);
        counter.Add(new BossKeysCounterUI { Text = text });
        return counter;
    }

    private static RectNode ComingSoon(Kit kit)
    {
        var text = kit.Title("", 50, "C6CBDD").Saying(Localization.MainUI.COMING_SOON);
        return new RectNode("Coming soon") { kit.Sheet("strip"), Line(kit.Icon("lock", 72), text).Filling(bottom: 6) };
    }
}
