using Zorvel.Content.Ui;
using Zorvel.Services;

namespace Zorvel.Content.Cards;

/// <summary>A few words from the program itself, over all that the game shows. It needs no service, so a start that failed has it too.</summary>
public static class InfoCard
{
    private const int Order = 21000;
    private const float Width = 940;
    private const float TextWidth = 780;
    private const float TallestText = 1100;
    private const float RoomAbove = 70;
    private const float RoomBelow = 210;

    /// <summary>Ends when the player has closed it; the game stands still until then.</summary>
    public static async Task Show(World world, string title, params string[] paragraphs)
    {
        using var drawings = await world.Drawings.Load(Kit.Drawings);
        var isOpen = true;
        var window = Window(Kit.Of(world), title, string.Join("\n\n", paragraphs), () => isOpen = false);
        var card = Card.Put(world, nameof(InfoCard), Order, window);
        world.Events.Add(nameof(InfoCard), "shows", title);
        await world.Waits.While(() => isOpen);
        card.Destroy();
    }

    private static RectNode Window(Kit kit, string title, string words, Action close)
    {
        var text = kit.Text(words, 42, out var label);
        (label.Alignment, label.Wraps, label.IsLiteral) = (Anchor.TopLeft, true, true);
        var height = Math.Min(label.HeightAt(TextWidth), TallestText);
        label.SmallestSize = 20;
        var ok = kit.Button("OK", Localization.App.OK, 360, 150, close);
        ok.Add(new EscapeKey());
        return kit.Panel(title, null, text.Sized(TextWidth, height).Pinned(Anchor.Top, 0, -RoomAbove), ok.Pinned(Anchor.Bottom, 0, 10))
            .Sized(Width, height + RoomAbove + RoomBelow + 120);
    }
}
