using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Framework.Vexo;
using Zorvel.Services.Audio;

namespace Zorvel.Content.Cards;

/// <summary>Our own advertisement: its film covers the game, and whoever has seen it has earned his reward.</summary>
public static class AdCard
{
    private const int Order = 15000;
    private const float Seconds = 5;
    private const string Frame = "ads/frame";

    /// <summary>Ends when the card is gone; the game stands still until then.</summary>
    /// <param name="canBeClosed">An ad between levels earns nothing, so nobody has to sit through it.</param>
    public static async Task Show(World world, Sponsor sponsor, bool canBeClosed = false)
    {
        var drawing = $"ads/{sponsor.Film}";
        using var drawings = await world.Drawings.Load([.. Kit.Drawings, Frame, drawing]);
        var isClosed = false;
        var window = Window(Kit.Of(world), sponsor, Screen(world, drawing, sponsor), canBeClosed ? () => isClosed = true : null, out var bar);
        var card = Card.Put(world, nameof(AdCard), Order, window);
        world.Events.Add(nameof(AdCard), "shows", sponsor.Film);
        try
        {
            _ = bar.TweenTo(1, Seconds).Ease(Ease.Linear).InRealTime();
            await world.Waits.Until(() => isClosed || bar.Value >= 1);
        }
        finally
        {
            await Card.Remove(world, card);
        }
    }

    private static RectNode Screen(World world, string drawing, Sponsor sponsor)
    {
        var film = DrawnFilm.Read(world.Drawings[drawing], Seconds);
        foreach (var (time, sound) in sponsor.Sounds)
            film.Call(time / Seconds, nameof(Speaker.Utter), sound);
        var size = world.Drawings[drawing].Size;
        return new RectNode("Screen")
        {
            new ClipPlayer { Clip = film, StartsItself = true, IsRealTime = true },
            new Speaker(world.Container.TryResolve<IAudioService>()),
            Kit.Of(world).JointedFigure(drawing).Pinned(Anchor.Bottom),
            new RectNode("Frame") { new Image { Sprite = world.Drawings[Frame].Whole, IsRayCastTarget = false } }.Filling(-6, -6, -6, -6),
        }.Sized(size.X, size.Y);
    }

    private static RectNode Window(Kit kit, Sponsor sponsor, RectNode screen, Action? close, out ProgressBar bar)
    {
        var slogan = kit.Words(sponsor.Slogan, 54, Anchor.Middle);
        slogan.Need<Label>().Wraps = true;
        return kit.Panel(
            "", close,
            kit.Words("ui/ad/01", 42, Anchor.Middle, Kit.Brown).Sized(860, 50).Pinned(Anchor.Top, 0, -14),
            kit.Title(VexoKit.getLocalizedString(sponsor.Name), 80, Kit.Yellow).Sized(860, 110).Pinned(Anchor.Top, 0, -68),
            screen.Pinned(Anchor.Top, 0, -192),
            slogan.Sized(780, 150).Pinned(Anchor.Bottom, 0, 82),
            kit.Bar(0, out bar, "bar-fill-energy").Sized(860, 66).Pinned(Anchor.Bottom, 0, 4)).Sized(1000, 1280);
    }

    /// <summary>Lets a film be heard, if the game has come so far that it has sounds.</summary>
    private sealed class Speaker(IAudioService? audio) : Component
    {
        public void Utter(Enum sound) => audio?.PlaySound(sound);
    }
}
