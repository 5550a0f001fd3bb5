using Zorvel.Content.Templates;
using Zorvel.Content.Ui;
using Zorvel.Services;

namespace Zorvel.Content.Cards;

/// <summary>A few words from the program itself, over all that the game shows. It needs no service, so a start that failed has it too.</summary>
public static class InfoCard
{
    private const int Order = 21000;
    private const float Width = 960;
    private const float TextWidth = 800;
    private const float TallestText = 1150;
    private const float RoomAbove = 64;
    private const float RoomBelow = 350;
    private const float Gap = 36;

    /// <summary>Ends when the player has closed it; the game stands still until then.</summary>
    /// <param name="words">In the letters of the game, which are all capitals. None if there are only notes.</param>
    /// <param name="notes">Paragraphs that may hold names of files, in plain letters.</param>
    public static async Task Show(World world, string title, string words, params string[] notes)
    {
        using var drawings = await world.Drawings.Load([.. Kit.Drawings, NarratorLayout.Drawing]);
        var isOpen = true;
        var window = Window(Kit.Of(world), title, words, string.Join("\n\n", notes), () => isOpen = false);
        var card = Card.Put(world, nameof(InfoCard), Order, window);
        world.Events.Add(nameof(InfoCard), "shows", title);
        await world.Waits.While(() => isOpen);
        await Card.Remove(world, card);
    }

    private static RectNode Window(Kit kit, string title, string words, string notes, Action close)
    {
        var speech = kit.Words("", 46, Anchor.Top);
        var speechHeight = Fit(speech.Need<Label>(), words, TallestText);
        var gap = words == "" || notes == "" ? 0 : Gap;
        var small = kit.Text("", words == "" ? 42 : 36, Kit.Brown);
        var smallHeight = Fit(small.Need<Label>(), notes, TallestText - speechHeight - gap);
        var ok = kit.Button("OK", Localization.App.OK, 400, 160, close);
        ok.Add(new EscapeKey());
        return kit.Panel(
                title, null,
                speech.Sized(TextWidth, speechHeight).Pinned(Anchor.Top, 0, -RoomAbove),
                small.Sized(TextWidth, smallHeight).Pinned(Anchor.Top, 0, -RoomAbove - speechHeight - gap),
                NarratorLayout.Granny(kit).Pinned(Anchor.BottomLeft, 205, 0).Scaled(0.82f),
                ok.Pinned(Anchor.Bottom, 185, 44))
            .Sized(Width, RoomAbove + speechHeight + gap + smallHeight + RoomBelow + 120);
    }

    /// <returns>How much room it needs; what would be taller than the limit shrinks.</returns>
    private static float Fit(Label label, string text, float limit)
    {
        (label.Text, label.Alignment, label.Wraps, label.IsLiteral) = (text, Anchor.Top, true, true);
        var height = text == "" ? 0 : MathF.Min(label.HeightAt(TextWidth), limit);
        label.SmallestSize = 20;
        return height;
    }
}
