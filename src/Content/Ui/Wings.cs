namespace Zorvel.Content.Ui;

/// <summary>What a wide window shows beside something as wide as the picture. In an upright one all of it sleeps, and isn't even loaded.</summary>
public sealed class Wings : FitsWindow
{
    /// <summary>Enough for a window three times as wide as it is high.</summary>
    private const float Farthest = 2340;

    /// <summary>So much of a wing's beginning lies over the picture's edge. Its ground has to begin there too, or a line shows at the edge.</summary>
    private const float Overlap = 60;

    private readonly List<(Node Node, float Distance)> _pieces = [];

    public Wings() => Rect = new RectNode("Wings") { this }.Filling();

    public RectNode Rect { get; }

    /// <summary>A drawing that goes on where the picture ends at the right; on the left stands its mirror image.</summary>
    public static RectNode Mirrored(World world, string drawing, Material? material = null)
    {
        var wings = new Wings();
        var length = world.Drawings.Find(drawing).Size.X - Overlap;
        for (var distance = 0f; distance < Farthest; distance += length)
        {
            wings.Add(Piece(world, drawing, material).Pinned(Anchor.TopRight, distance - Overlap).Pivoted(Anchor.TopLeft), distance);
            wings.Add(Piece(world, drawing, material).Pinned(Anchor.TopLeft, Overlap - distance).Scaled(-1, 1), distance);
        }
        return wings.Rect;
    }

    /// <summary>The same drawing again and again.</summary>
    /// <param name="step">From one to the next; the picture's is the one in the middle.</param>
    public static RectNode Repeated(World world, string drawing, float step)
    {
        var wings = new Wings();
        for (var distance = 0f; distance < Farthest; distance += step)
        {
            wings.Add(Piece(world, drawing).Pinned(Anchor.TopLeft, distance + step), distance);
            wings.Add(Piece(world, drawing).Pinned(Anchor.TopLeft, -distance - step), distance);
        }
        return wings.Rect;
    }

    /// <summary>Has what only a wide window shows loaded with the scene or panel that is being built, so that it is there from the first moment on.</summary>
    public static void LoadAhead(World world, params IEnumerable<string> drawings)
    {
        if (world.Screen.Beside <= 0)
            return;
        foreach (var drawing in drawings)
            _ = world.Drawings[drawing];
    }

    /// <param name="distance">From the picture's edge to where the piece begins.</param>
    public void Add(RectNode piece, float distance)
    {
        _pieces.Add((piece, distance));
        Rect.Add(piece.Asleep());
    }

    protected override void Fit()
    {
        foreach (var (piece, distance) in _pieces)
            piece.SetActive(distance < World.Screen.Beside);
    }

    private static RectNode Piece(World world, string drawing, Material? material = null)
    {
        var sprite = world.Drawings.Find(drawing).Whole;
        return new RectNode("Wing")
        {
            new DrawingsWhileActive(drawing), new Image { Sprite = sprite, Material = material, IsRayCastTarget = false },
        }.Sized(sprite.Size.X, sprite.Size.Y);
    }
}
