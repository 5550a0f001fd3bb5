using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Services;
using Zorvel.Ui.Buttons;
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Templates;

/// <summary>The coins of a lost attempt.</summary>
[Catalog]
public static class CoinsX2Layout
{
    public static RectNode CoinsX2Panel(World world)
    {
        var kit = Kit.Of(world);
        var collect = CollectX2(kit, out var collectButton);
        var skip = kit.Captioned("Skip", Localization.MainUI.NO_THANKS, 420, 120, ButtonLook.Locked, out var skipButton);
        (skipButton.ShowDuration, skipButton.HideDuration) = (0.25f, 0.15f);
        skip.Add(new EscapeKey());
        var coins = new RectNode("Coins")
        {
            kit.CoinPile(140).Pinned(Anchor.Middle, 0, 40),
            kit.Title("", 130, out var coinsText, Kit.Gold).Sized(700, 150).Pinned(Anchor.Bottom, 0, -20),
        }.Sized(700, 400);
        var window = kit.Panel(
            kit.RayWheel(Kit.Yellow, 0.5f, 330, 12).Pinned(Anchor.Top, 0, -216),
            coins.Pinned(Anchor.Top, 0, -56),
            collect.Pinned(Anchor.Bottom, 0, 164),
            skip.Pinned(Anchor.Bottom, 0, 16)).Sized(900, 950);
        var header = kit.Ribbon().Sized(760, 130).Pinned(Anchor.Top, 0, 76).Saying(Localization.CoinsX2.COLLECTED);
        window.Add(header);
        return Popups.Over(window, new CoinsX2Panel
        {
            ShowDuration = 0.25f, HideDuration = 0.2f, CoinsText = coinsText, Haul = coins, SkipButton = skipButton, CollectX2RewardButton = collectButton,
        });
    }

    private static RectNode CollectX2(Kit kit, out CollectX2RewardButton button)
    {
        var (video, tickets) = kit.VideoOrTicket(150);
        var caption = kit.Title("", 46).Spanning(Anchor.BottomLeft, Anchor.BottomRight, left: 180, top: -62, bottom: 4).Saying(Localization.CoinsX2.COLLECT_X2);
        var offer = new RectNode("Offer")
        {
            video.Pinned(Anchor.Left, 16, 6),
            tickets.Rect.Pinned(Anchor.Left, 16, 6),
            kit.Title("x2", 120).Filling(left: 180, bottom: 52),
            caption,
        }.Filling();
        var loading = new RectNode("Loading") { kit.Clock(130).Pinned(Anchor.Middle) }.Filling().Asleep();
        var node = kit.BareButton("Collect x2", 700, 230, ButtonLook.Video, null, new RectNode("Content") { offer, loading }.Filling());
        node.Add(button = new CollectX2RewardButton
        {
            RewardLoaderStatesRoot = video, TicketsGroup = tickets, DefaultObjects = [offer], LoadingObjects = [loading],
        });
        return new RectNode("Beckoning") { new ClipPlayer { Clip = WindowMotions.Beckon, StartsItself = true }, node.Pinned(Anchor.Middle) }.Sized(700, 230);
    }
}
