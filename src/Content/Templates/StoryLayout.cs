using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Modes.Story;
using Zorvel.Services;

namespace Zorvel.Content.Templates;

/// <summary>The intro: its shots, and the button that skips it.</summary>
[Catalog]
public static class StoryLayout
{
    public static RectNode StoryPanel(World world)
    {
        var skip = Kit.Of(world).Captioned("Skip", Localization.MainUI.SKIP_STORY, 300, 116, ButtonLook.Plain, out var button);
        return new RectNode { new IDComponent(), new StoryPanel { SkipButton = button }, skip.Pinned(Anchor.BottomRight, -30, 30) }.Filling();
    }

    /// <summary>Its sounds are loaded with it.</summary>
    internal static Node Film(World world)
    {
        foreach (var sound in Enum.GetNames<StoryCue>().Append($"{StorySound.Theme}"))
            _ = world.Audio[sound];
        var film = new Node("Film") { new ClipPlayer { Clip = IntroFilm.Build() }, new StorySound() };
        ComicPage.Add(world, film, [.. IntroFilm.Shots.Select((name, index) => Stage(world, name, world.Drawings[$"story/intro/shot-{index + 1}"]))]);
        return film.At(0, (world.Screen.ZeroRow - Shot.Middle.Y) * Screen.Unit);
    }

    private static RectNode Stage(World world, string name, Drawing drawing) => ComicPage.Window(
        name,
        new Node(Shot.Shaker) { new Node(Shot.Zoom) { new Node(Shot.Pan) { Figure.Build(drawing, Shot.Middle) } } },
        new Node(Shot.Flash) { new SpriteView { Sprite = world.Drawings["effects/halo"].Whole, Size = new(70), Alpha = 0, Order = 1 } }).Asleep();
}
