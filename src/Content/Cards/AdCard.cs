using Zorvel.Content.Loading;
using Zorvel.Content.Ui;
using Zorvel.Framework.Pauses;
using Zorvel.Framework.Vexo;

namespace Zorvel.Content.Cards;

/// <summary>Our own advertisement: it covers the game for a few seconds, and whoever has seen it has earned his reward.</summary>
public static class AdCard
{
    private const int Order = 15000;
    private const float Seconds = 5;

    private static readonly Sponsor[] Sponsors =
    [
        new("ads/wheel", "ui/ad/02", "ui/ad/03"),
        new("ads/cook", "ui/ad/04", "ui/ad/05"),
        new("ads/tent", "ui/ad/06", "ui/ad/07"),
    ];

    /// <summary>Ends when the card is gone; the game stands still until then.</summary>
    /// <param name="canBeClosed">An ad between levels earns nothing, so nobody has to sit through it.</param>
    public static async Task Show(World world, bool canBeClosed = false)
    {
        var sponsor = world.LooksRandom.Pick(Sponsors);
        using var drawings = await world.Drawings.Load([.. Kit.Drawings, sponsor.Drawing]);
        var isClosed = false;
        var card = world.Scenes.Put(Build(world, sponsor, canBeClosed ? () => isClosed = true : null, out var bar));
        card.KeepForever();
        world.Events.Add(nameof(AdCard), "shows");
        new GamePause(bar).Take();
        try
        {
            _ = bar.TweenTo(1, Seconds).Ease(Ease.Linear).InRealTime();
            await world.Waits.Until(() => isClosed || bar.Value >= 1);
        }
        finally
        {
            card.Destroy();
        }
    }

    private static RectNode Build(World world, Sponsor sponsor, Action? close, out ProgressBar bar)
    {
        var kit = Kit.Of(world);
        var picture = new RectNode("Picture")
        {
            new Image { Sprite = world.Drawings[sponsor.Drawing].Whole, KeepsRatio = true },
            new Sway(4, 1.6f, lift: 16),
        }.Sized(400, 400);
        var slogan = kit.Text(VexoKit.getLocalizedString(sponsor.Slogan), 46, out var sloganText);
        (sloganText.Alignment, sloganText.Wraps) = (Anchor.Middle, true);
        return new RectNode("AdCard")
        {
            new Canvas { Order = Order },
            new StaysInView(),
            new RayCaster(),
            Kit.Cloth("3B2E63"),
            Line(kit, "ui/ad/01", 44, Kit.Cream).Pinned(Anchor.Top, 0, -330),
            kit.Panel(
                "", close,
                Line(kit, sponsor.Name, 76, Kit.Yellow).Pinned(Anchor.Top, 0, -30),
                new RectNode("Stage") { picture }.Sized(400, 400).Pinned(Anchor.Middle, 0, -30),
                slogan.Sized(800, 120).Pinned(Anchor.Bottom, 0, 40)).Sized(940, 960),
            kit.Bar(0, out bar, "bar-fill-energy").Sized(860, 72).Pinned(Anchor.Bottom, 0, 300),
        }.Covering(world.Screen);
    }

    private static RectNode Line(Kit kit, string key, float size, string color)
    {
        var line = kit.Title(VexoKit.getLocalizedString(key), size, out var text, color);
        text.Wraps = true;
        return line.Sized(800, size * 2.5f);
    }

    /// <summary>Who advertises with what.</summary>
    private sealed record Sponsor(string Drawing, string Name, string Slogan);
}
