using System.Numerics;

namespace Zorvel.Content.Scenery;

/// <summary>Builds a sky: the sun and its like stand in the picture, the air with its stars and the clouds go on to both sides.</summary>
/// <param name="rays">The colour of those that turn about the sun.</param>
internal sealed class SkyBuilder(DrawingLibrary drawings, Drawing sky, Color? rays)
{
    private const float SlowestCloud = 0.035f;

    /// <summary>A shaken camera would show the edge of a sky that is no larger than the picture.</summary>
    private const float Overlap = 1.06f;

    /// <summary>On each side of the picture, for the widest window.</summary>
    private const int Copies = 3;

    /// <summary>How much wider the air is beside the picture: so its sides take their colours from the very edge, and no glow is seen twice.</summary>
    private const float Stretch = 8;

    /// <summary>How much higher and how large the clouds are that follow another of their kind.</summary>
    private static readonly (float Rise, float Scale)[] Varieties = [(0.2f, 0.9f), (-0.7f, 0.85f), (0.9f, 0.75f)];

    private static readonly string[] Endless = ["stars", "glitter", "aurora-1", "aurora-2"];

    /// <summary>Units from edge to edge.</summary>
    public static float Width => (2 * Copies + 1) * PictureWidth;

    private static float PictureWidth => 1080 * Screen.Unit * Overlap;

    public Node Build()
    {
        var middle = Show(static _ => true);
        var clouds = new List<Node>();
        foreach (var (index, part) in sky.Parts.Where(static part => part.Parent == null).Index())
        {
            var node = middle.Children[index];
            if (part.Name.StartsWith("cloud", StringComparison.Ordinal))
                LetDrift(node, part, SlowestCloud * (1 + index % 3), clouds);
            if (part.Name == "sun" && rays is { } color)
                node.Add(Rays(color, part.Sprites[0].Order - 1));
        }
        middle.Add(clouds);
        return new Node("Sky") { new Backdrop(), Sides(), middle };
    }

    private Node Show(Func<DrawingPart, bool> shows)
    {
        var figure = Figure.Build(sky, new Vector2(sky.Size.X / 2, LandBuilder.Horizon), shows: shows).Scaled(Overlap);
        SmallLife.Wake(figure, sky);
        return figure;
    }

    /// <summary>What goes on beside the picture; every other piece is mirrored, so that each joins the next.</summary>
    private Node Sides()
    {
        var sides = new Node("Sides");
        foreach (var side in new[] { -1, 1 })
            sides.Add(Show(static part => part.Name == "").Scaled(-Stretch * Overlap, Overlap).At(side * (1 + Stretch) / 2 * PictureWidth, 0));
        for (var place = -Copies; place <= Copies; place++)
        {
            if (place != 0)
                sides.Add(Show(static part => Endless.Contains(part.Name)).Scaled(place % 2 == 0 ? Overlap : -Overlap, Overlap).At(place * PictureWidth, 0));
        }
        return sides;
    }

    /// <summary>Clouds of one kind follow each other from edge to edge; each comes back on the right once it has left on the left.</summary>
    private void LetDrift(Node first, DrawingPart cloud, float speed, List<Node> others)
    {
        var sprite = cloud.Sprites[0].Sprite;
        var gap = (sky.Size.X + sprite.Size.X) * Screen.Unit;
        var end = (sprite.Pivot.X - sprite.Size.X - sky.Size.X / 2) * Screen.Unit - Copies * gap;
        var way = (2 * Copies + 1) * gap;
        first.Add(new Drifting(speed, end, way));
        for (var place = -Copies; place <= Copies; place++)
        {
            if (place == 0)
                continue;
            var (rise, scale) = Varieties[(place + Copies) % Varieties.Length];
            var other = new Node(cloud.Name) { new Drifting(speed, end, way) }.Scaled(scale).At(first.LocalPosition + new Vector2(place * gap, rise));
            foreach (var layer in cloud.Sprites)
                other.Add(new SpriteView { Sprite = layer.Sprite, Order = layer.Order });
            others.Add(other);
        }
    }

    /// <summary>Their light is so soft that they are drawn at half their size.</summary>
    private Node Rays(Color color, int order) => new Node("Rays")
    {
        new SpriteView { Sprite = drawings["effects/rays"].Whole, Color = color, Order = order },
        new Spinning(-1.5f),
    }.Scaled(2);
}

/// <summary>Keeps its node before the camera, whatever that does: for what is infinitely far away.</summary>
public sealed class Backdrop : Component, ILateUpdate
{
    public void LateUpdate()
    {
        if (World.Cameras.Main is { } camera)
            Node.Position = camera.Node.Position;
    }
}
