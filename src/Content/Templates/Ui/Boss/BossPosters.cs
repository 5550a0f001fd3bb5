using Zorvel.Content.Ui;

namespace Zorvel.Content.Templates;

/// <summary>Each boss before his world, for the events page.</summary>
[Catalog]
public static class BossPosters
{
    /// <summary>The row of the scenery's drawings that lies on the poster's lower edge.</summary>
    private const float LowestRow = 1530;

    private const float SceneryScale = 0.9f;
    private const float BossScale = 0.82f;
    private const float Ground = 166;

    private static readonly string[] Scenery = ["sky-2", "far", "middle", "road"];

    private static readonly Clip Breathing = Clip.Loop("breathing", 2.4f).Scale("Body", (0, 1), (0.5f, 1.025f, Ease.InOutSine));

    /// <param name="land">The world that he rules.</param>
    public static RectNode Of(World world, string land)
    {
        var kit = Kit.Of(world);
        var scenery = new RectNode("Scenery").Sized(0, 0).Pinned(Anchor.Bottom).Scaled(SceneryScale);
        foreach (var layer in Scenery)
            scenery.Add(Layer(kit, world.Drawings[$"worlds/{land}/{layer}"], $"worlds/{land}/{layer}"));
        return new RectNode
        {
            scenery,
            new RectNode("Dusk") { new PlainArea { Color = Color.Hex("#3A1F5C70"), IsRayCastTarget = false } }.Filling(),
            kit.Glow("FFB02E", 1100, 0.4f),
            new RectNode("Shadow") { kit.Drawing("effects/shadow") }.Sized(660, 90).Pinned(Anchor.Bottom, 10, Ground - 40),
            new RectNode("Boss") { new ClipPlayer { Clip = Breathing, StartsItself = true }, kit.Figure($"worlds/{land}/boss") }
                .Sized(0, 0).Pinned(Anchor.Bottom, 10, Ground).Scaled(BossScale),
        }.Filling();
    }

    /// <summary>A figure stands on the middle of its drawing's lower edge.</summary>
    private static RectNode Layer(Kit kit, Drawing drawing, string name) =>
        kit.Figure(name).Pinned(Anchor.Middle, 0, LowestRow - drawing.Size.Y);
}
