/*
 * Builds the speaking narrator, either as a panel of its own or as a part of the lesson panel.
 * Narrator makes two versions of the same scene, a tall and a low one, both asleep, and hands them
 * to one NarrativeTutorialPanel. Item lays out a version from its scale and the bounds of its
 * bubble. The figure from Granny can also be used without speech.
 */
using System.Numerics;
using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Services;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Content.Templates;

/// <summary>Granny Bolt behind her name, and her bubble.</summary>
[Catalog]
public static class NarratorLayout
{
    internal const string Drawing = "props/narrator";

    private const float Width = 1080;

    public static RectNode NarrativeTutorialPanel(World world)
    {
        // The component that is returned can be dropped, since it already sits on the node.
        Narrator(Kit.Of(world), LessonLayout.Veil, out var panel);
        panel.Add(new IDComponent());
        return panel;
    }

    internal static NarrativeTutorialPanel Narrator(Kit kit, Color veil, out RectNode node)
    {
        // Left, bottom, width and height of the bubble. Its top meets the top of the item, 600 +
        // 440 = 1040 and 190 + 350 = 540, and its right side stays within Width, so these numbers
        // change together.
        var (tall, low) = (Item(kit, 1040, 1.2f, bubble: new(290, 600, 760, 440)), Item(kit, 540, 0.75f, bubble: new(240, 190, 820, 350)));
        var panel = new NarrativeTutorialPanel
        {
            BlockImage = new PlainArea { Color = veil }, CloseSpace = new Button(), NarrativeTutorialItems = [tall, low], ShowDuration = 0.2f, HideDuration = 0.15f,
        };
        // Starts unseen and lets touches through. The veil and the button share one node that
        // spans the window, so a tap anywhere on it counts as going on.
        node = new RectNode("Narrator")
        {
            new CanvasGroup { Alpha = 0, Interactable = false, BlocksRayCasts = false },
            panel,
            new RectNode("Go on") { new SpansWindow(), panel.BlockImage, panel.CloseSpace, tall.Rect, low.Rect }.Filling(),
        }.Filling();
        return panel;
    }

    /// <param name="scale">Of Granny and her name.</param>
    /// <param name="bubble">From the lower left corner.</param>
    private static NarrativeTutorialItem Item(Kit kit, float height, float scale, Bounds bubble)
    {
        // Ends 30 inside the right side of the bubble: for the tall one 1050 - 490 + 460 = 1020.
        // The text above keeps 120 free at the bottom for it.
        var goOn = new RectNode("Tap to continue") { kit.Words(Localization.MainUI.TAP_TO_CONTINUE, 36, Anchor.Right, Kit.Cream).Filling() }
            .Sized(460, 60).Pinned(Anchor.BottomLeft, bubble.Right - 490, bubble.Bottom + 10).Asleep();
        // The mouth does not start itself, unlike the other clips. The same player is added to the
        // figure below, so the item can work it.
        var item = new NarrativeTutorialItem
        {
            Text = Words(kit), TapToContinue = goOn, Mouth = new ClipPlayer { Clips = LessonMotions.Speech, IsRealTime = true },
        };
        // Where she stands, 300, 120 in the tall version and 187.5, 75 in the low one. Glow,
        // figure and name are all placed from here.
        var place = new Vector2(250, 100) * scale;
        _ = new RectNode("Speech")
        {
            item,
            LessonLayout.Plays(LessonMotions.Entrance),
            kit.Glow("8D7DF0", 760 * scale, 0.5f).Pinned(Anchor.BottomLeft, place.X, place.Y + 200 * scale).Pivoted(Anchor.Middle),
            Granny(kit, item.Mouth).Pinned(Anchor.BottomLeft, place.X, place.Y - 16).Scaled(scale),
            Name(kit).Pinned(Anchor.BottomLeft, place.X, place.Y - 40 * scale).Pivoted(Anchor.Middle).Scaled(scale / 1.2f),
            new RectNode("Bubble") { kit.Sheet("speech", 1.2f), item.Text.Rect.Filling(56, 40, 56, 120) }
                .Sized(bubble.Width, bubble.Height).Pinned(Anchor.BottomLeft, bubble.Left, bubble.Bottom),
            goOn,
        }.Sized(Width, height).Asleep();
        return item;
    }

    /// <param name="mouth">Lets her speak.</param>
    internal static RectNode Granny(Kit kit, ClipPlayer? mouth = null)
    {
        var figure = kit.JointedFigure(Drawing);
        if (mouth != null)
            figure.Add(mouth);
        return new RectNode("Granny") { LessonLayout.Plays(LessonMotions.Living), figure }.Sized(0, 0);
    }

    private static RectNode Name(Kit kit)
    {
        var name = kit.Ribbon("", out var label).Sized(560, 124);
        label.Size = 62;
        return name.Saying(Localization.NarrativeTutorial.OLD_MAN);
    }

    private static Label Words(Kit kit)
    {
        var words = kit.Words("", 52, Anchor.Middle).Need<Label>();
        words.Wraps = true;
        return words;
    }
}
