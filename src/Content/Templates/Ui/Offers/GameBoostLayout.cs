/*
 * Builds what the speed boost shows: an offer popup, a shelf card, a battle button and a gust that
 * blows across the screen. The popup and the card are filled through an offer sheet, whose lines
 * and sticker must be added before Build. Button and Effect build their trees by hand and return
 * the component instead of the node, which callers reach through it. The two clips find their
 * targets by node name, so the names in the clips and in the trees must change together.
 */
using Zorvel.Content.Ui;
using Zorvel.Offers.Boost;
using Zorvel.Services;
using Zorvel.Ui.Battle;

namespace Zorvel.Content.Templates;

/// <summary>The boost of the game's speed: its button and gust in a battle, its popup and its card.</summary>
[Catalog]
public static class GameBoostLayout
{
    private const string Drawing = "offers/speed";

    /// <summary>Of the streaks of the gust: height on the screen, length, and how far behind the first one each comes.</summary>
    private static readonly (float Y, float Length, float Lag)[] Streaks =
    [
        (620, 900, 300), (500, 620, 1100), (390, 1200, 0), (250, 700, 700), (140, 1000, 1500), (20, 800, 200), (-100, 1300, 1000),
        (-220, 640, 450), (-330, 1000, 1400),
    ];

    /// <summary>In game time: it waits until a popup has gone.</summary>
    private static readonly Clip Blowing = Clip.Once("blowing", 1.2f)
        .Active("Gust", (0, true), (1, false))
        .Move("Gust/Wind/Streaks", (0, 1200, 0), (1, -2700, 0, Ease.Linear))
        .Move("Gust/Arrows", (0, -760, 0), (0.3f, -50, 0, Ease.OutCubic), (0.65f, 30, 0), (1, 800, 0, Ease.InCubic));

    /// <summary>
    /// The path starts at the node that holds the player, here "Running" in Button, whose child
    /// "Glow" it scales.
    /// </summary>
    private static readonly Clip Glowing = Clip.Loop("glowing", 0.8f).Scale("Glow", (0, 1), (0.5f, 1.15f));

    public static RectNode GameBoostOfferPanel(World world)
    {
        var sheet = new OfferPopupSheet(world, Localization.GameBoost.TITLE, Drawing) { IsTimed = false };
        sheet.Sticker(Localization.GameBoost.VALID);
        sheet.Line(Localization.GameBoost.UNLOCK);
        sheet.Line(Localization.GameBoost.COMPLETE);
        sheet.Line(Localization.GameBoost.COLLECT);
        // Without a time row the stack is 64 + 182 for the button + 3 × 88 for the lines = 510
        // high, which leaves the picture 1360 - 510 - 80 = 770.
        return sheet.Build(new GameBoostOfferPanel { Controls = sheet.Controls, CloseButton = sheet.CloseButton });
    }

    public static RectNode Card(World world)
    {
        // An untimed card has no countdown beside the buy button, so the button moves to the
        // middle of its row, from 0.2 to 0.8 of the width.
        var sheet = new OfferCardSheet(world, Localization.GameBoost.TITLE, Drawing) { IsTimed = false };
        sheet.Sticker(Localization.GameBoost.VALID);
        sheet.Line(Localization.GameBoost.DESCRIPTION);
        return sheet.Build("Game boost", new GameBoostOfferView { Controls = sheet.Controls });
    }

    /// <summary>Under the coins. It sleeps until a battle wakes it.</summary>
    internal static GameBoostButton Button(Kit kit)
    {
        var speed = kit.Fact("speed", 50, out var speedValue).Sized(164, 58);
        var timer = kit.Title("", 38, out var timerValue, "FFE27A").Sized(164, 42).Asleep();
        var face = new RectNode("Lines") { new ColumnGroup { ChildAlignment = Anchor.Middle }, speed, timer };
        var node = kit.BareButton("Speed", 192, 144, ButtonLook.Plain, null, face.Filling());
        // Glow and rim start out invisible through this group, which the button gets as its
        // AnimationRoot; the clip beneath runs from the start regardless. Not blocking ray casts
        // keeps the overlay from taking touches meant for the button.
        var light = new CanvasGroup { Alpha = 0, BlocksRayCasts = false };
        node.Add(new RectNode("Running")
        {
            light,
            new ClipPlayer { Clip = Glowing, StartsItself = true, IsRealTime = true },
            new RectNode("Glow") { kit.Drawing("effects/glow", "FFE27A50") }.Filling(-60, -60, -60, -60),
            new RectNode("Rim") { kit.Drawing("ui/booster-rim") }.Filling(-8, -8, -8, -8),
        }.Filling());
        // The lookup needs a node named "speed" with an Image inside what Kit.Fact returns; the !
        // silences the compiler but checks nothing.
        var button = new GameBoostButton
        {
            SpeedImage = speed.Find("speed")!.Need<Image>(), SpeedValue = speedValue, TimerValue = timerValue, AnimationRoot = light,
        };
        node.Add(button);
        node.Pinned(Anchor.TopRight, -120, -318).Pivoted(Anchor.Middle).Asleep();
        return button;
    }

    internal static GameBoostEffectView Effect(Kit kit)
    {
        var streaks = new RectNode("Streaks").Sized(0, 0);
        // The lag is an offset to the right, and the clip carries all streaks left together from
        // 1200 to -2700. The streak with lag 1500 thus runs from 2700 to -1200 and trails the one
        // with lag 0. Dividing by 28 keeps them slim: 1300 long is about 46 high.
        foreach (var (y, length, lag) in Streaks)
            streaks.Add(new RectNode("Streak") { kit.Drawing("effects/glow") }.Sized(length, length / 28).At(lag, y));
        // The gust sleeps until the clip switches it on at its first key, and the last key
        // switches it off again. GrowsWithWindow sits on Wind while the clip moves its child
        // Streaks, so the two never work on the same node.
        var gust = new RectNode("Gust")
        {
            new RectNode("Wind") { new GrowsWithWindow(onlyWider: true), streaks }.Sized(0, 0),
            new RectNode("Arrows") { kit.Icon("speed", 300).At(0, 280) }.Sized(0, 0),
        }.Sized(0, 0).Asleep();
        var effect = new GameBoostEffectView { Animation = new ClipPlayer { Clip = Blowing }, Gust = gust };
        _ = new RectNode("Speed effect") { effect, effect.Animation, gust }.Filling();
        return effect;
    }
}
