/*
 * Builds the panel that offers a jump to a checkpoint and the curtain for the jump.
 * CheckpointButton lays out a card with the goal, the rewards, the time left and two buttons in
 * one place, one for fuel and one for a video, and gives all of them to CheckpointPanel.
 * CheckpointCurtain fills a sleeping cloth with streaks, each running in its own loop. The private
 * methods build one piece each and pass the parts that the panels need through out parameters.
 */
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Meta.Checkpoint;
using Zorvel.Ui.Buttons;

namespace Zorvel.Content.Templates;

/// <summary>The offer of a jump to a checkpoint, and the curtain behind which it is made.</summary>
[Catalog]
public static class CheckpointLayout
{
    private const float ButtonWidth = 250;
    private const float ButtonHeight = 140;
    private const int Streaks = 14;

    /// <summary>
    /// The path must match the names of the nodes below. The card starts 760 to the right, passes
    /// its place by 30 and settles at 0, where the layout wants it.
    /// </summary>
    private static readonly Clip SlideIn = Clip.Once("slide in", 0.45f)
        .Move("Place/Card", (0, 760, 0), (0.6f, -30, 0, Ease.OutQuad), (1, 0, 0, Ease.InOutSine));

    /// <summary>In the sky before the tower, where no enemy is yet. The player can aim through it, and sees the sight of the level below it.</summary>
    public static RectNode CheckpointButton(World world)
    {
        var kit = Kit.Of(world);
        // Both pictures are pinned to the same spot, and the panel gets both.
        var (flag, boss) = (kit.Icon("checkpoint", 150), kit.Icon("skull", 150));
        var animation = new ClipPlayer { Clip = SlideIn };
        var back = kit.Sheet("strip", 1.2f);
        // The strip must not catch touches, or the player could not aim through it.
        back.IsRayCastTarget = false;
        // Built before the panel, because its out variables fill the panel's fields. It sits in
        // "Place", which holds the position on the screen, so the clip can move the card around
        // zero.
        var card = new RectNode("Card")
        {
            back,
            flag.Pinned(Anchor.TopLeft, -4, 44),
            boss.Pinned(Anchor.TopLeft, -4, 44),
            kit.Title("", 54, out var title, Kit.Gold).Spanning(Anchor.TopLeft, Anchor.TopRight, 146, 22, 34, -96),
            kit.Fact("coin", 52, out var coins).Sized(260, 66).Pinned(Anchor.TopLeft, 44, -102),
            kit.Fact("energy", 52, out var energy).Sized(260, 66).Pinned(Anchor.TopLeft, 44, -166),
            ForFuel(kit, out var price).With(out DefaultButton forFuel).Pinned(Anchor.TopRight, -40, -100),
            ForVideo(kit, out var forVideo).Pinned(Anchor.TopRight, -40, -100),
            kit.Bar(1, out var timeLeft).Spanning(Anchor.BottomLeft, Anchor.BottomRight, 36, -76, 36, 26),
            FuelLayout.Counter(kit, out var fuel).Pinned(Anchor.TopRight, -30, 44),
        }.Filling();
        return new RectNode
        {
            new IDComponent(), new CanvasGroup { Alpha = 0 }, animation,
            new CheckpointPanel
            {
                ShowDuration = 0.15f, HideDuration = 0.2f, DefaultButton = forFuel, RewardButton = forVideo, FuelCounter = fuel, FuelForStart = price,
                GoToText = title, CoinsReward = coins, EnergyReward = energy, FlagImage = flag, BossImage = boss, TimeoutFillImage = timeLeft,
                Anim = animation,
            },
            new RectNode("Place") { card }.Sized(620, 326).Pinned(Anchor.TopRight, -24, -446),
        }.Filling();
    }

    /// <summary>The world rushes by.</summary>
    public static RectNode CheckpointCurtain(World world)
    {
        var kit = Kit.Of(world);
        // The cloth sleeps, and with it the streaks, until it is woken through the reference in
        // CheckpointCurtainUI.
        var cloth = new RectNode("Cloth") { Kit.Cloth("3B2E63"), kit.RayWheel("6A5FB8", 0.4f, 1500, 90, fillsWindow: true) }.Filling().Asleep();
        for (var i = 0; i < Streaks; i++)
            cloth.Add(Streak(kit, i));
        cloth.Add(kit.Icon("checkpoint", 380).Pinned(Anchor.Middle, 20, -260));
        return new RectNode
        {
            new IDComponent(), new CanvasGroup { Alpha = 0 }, new CheckpointCurtainUI { ShowDuration = 0.12f, HideDuration = 0.25f, Cloth = cloth }, cloth,
        }.Filling();
    }

    /// <summary>
    /// Builds one lane. Speed, colour and length come from the row number, so the streaks look
    /// uneven but are the same each time.
    /// </summary>
    private static RectNode Streak(Kit kit, int row)
    {
        // The remainder runs through 0, 2, 4, 1, 3, so neighbours differ in speed. Row 3 gives 21
        // % 5 = 1 and a loop of 0.27 seconds; the range is 0.22 to 0.42.
        var rush = Clip.Loop("rush", 0.22f + row * 7 % 5 * 0.05f).Move("Streak", (0, 1100, 0), (0.99f, -1100, 0, Ease.Linear));
        // Every third row, from row 0, is yellow.
        var streak = kit.Drawing("effects/glow", row % 3 == 0 ? "FFE27A" : "C9BFFF");
        // The length goes in four steps from 700 to 1180: row 3 gives 15 % 4 = 3, so 700 + 3 * 160
        // = 1180. The lane itself has no size and is just the point around which the streak moves.
        var lane = new RectNode("Lane")
        {
            new GrowsWithWindow(onlyWider: true), new ClipPlayer { Clip = rush, StartsItself = true }, new RectNode("Streak") { streak }.Sized(700 + row * 5 % 4 * 160, 34),
        }.Sized(0, 0);
        // Half a row is added so that the lanes lie in the middle of equal bands: row 0 at about
        // 0.036 of the height, row 13 at about 0.964.
        lane.AnchorMin = lane.AnchorMax = new(0.5f, (row + 0.5f) / Streaks);
        return lane;
    }

    /// <summary>
    /// The label for the price comes out of the face itself, so that the panel can fill it as
    /// FuelForStart.
    /// </summary>
    private static RectNode ForFuel(Kit kit, out Label price)
    {
        var face = kit.Fact("fuel", 66, out price);
        face.Add(kit.Icon("next", 60));
        return kit.BareButton("Jump", ButtonWidth, ButtonHeight, ButtonLook.Upgrade, null, face.Filling());
    }

    private static RectNode ForVideo(Kit kit, out DefaultRewardButton button)
    {
        var (video, tickets) = kit.VideoOrTicket(92);
        // Starts asleep because it stands in the same button as the offer: the offer is listed for
        // the usual state, the clock for loading.
        var clock = kit.Clock(80).Asleep();
        var offer = new RectNode("Offer") { new RowGroup { ChildAlignment = Anchor.Middle, Spacing = 8 }, video, tickets.Rect, kit.Icon("next", 60) }.Filling();
        var node = kit.BareButton("Jump for video", ButtonWidth, ButtonHeight, ButtonLook.Video, null, offer, clock);
        // Added last, because it refers to the video icon, the tickets, the offer and the clock
        // built above.
        node.Add(button = new DefaultRewardButton("ad_rewarded_checkpointGo")
        {
            RewardLoaderStatesRoot = video, TicketsGroup = tickets, DefaultObjects = [offer], LoadingObjects = [clock],
        });
        return node;
    }
}
