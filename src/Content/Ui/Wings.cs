namespace Zorvel.Content.Ui;

/// <summary>What a wide window shows beside something as wide as the picture. An upright one doesn't even load it.</summary>
public sealed class Wings : UiComponent
{
    /// <summary>Enough for a window three times as wide as it is high.</summary>
    private const float Farthest = 2340;

    /// <summary>So much of a wing's beginning lies over the picture's edge.</summary>
    private const float Overlap = 60;

    private readonly List<(Node Node, float Distance)> _pieces = [];
    private readonly string _drawing;
    private readonly Sprite _sprite;
    private readonly Material? _material;

    private Wings(World world, string drawing, Material? material = null)
    {
        (_drawing, _sprite, _material) = (drawing, world.Drawings.Find(drawing).Whole, material);
        _ = new RectNode("Wings") { this }.Filling();
    }

    /// <summary>A drawing that goes on where the picture ends at the right; on the left stands its mirror image.</summary>
    public static RectNode Mirrored(World world, string drawing, Material? material = null)
    {
        var wings = new Wings(world, drawing, material);
        for (var distance = 0f; distance < Farthest; distance += wings._sprite.Size.X - Overlap)
        {
            wings.Add(distance).Pinned(Anchor.TopRight, distance - Overlap).Pivoted(Anchor.TopLeft);
            wings.Add(distance).Pinned(Anchor.TopLeft, Overlap - distance).Scaled(-1, 1);
        }
        return wings.Rect;
    }

    /// <summary>The same drawing again and again.</summary>
    /// <param name="step">From one to the next; the picture's is the one in the middle.</param>
    public static RectNode Repeated(World world, string drawing, float step)
    {
        var wings = new Wings(world, drawing);
        for (var distance = 0f; distance < Farthest; distance += step)
        {
            wings.Add(distance).Pinned(Anchor.TopLeft, distance + step);
            wings.Add(distance).Pinned(Anchor.TopLeft, -distance - step);
        }
        return wings.Rect;
    }

    protected override void OnEnable()
    {
        World.Screen.Resized += Unfold;
        Unfold();
    }

    protected override void OnDisable() => World.Screen.Resized -= Unfold;

    private RectNode Add(float distance)
    {
        var piece = new RectNode("Wing")
        {
            new DrawingsWhileActive(_drawing), new Image { Sprite = _sprite, Material = _material, IsRayCastTarget = false },
        }.Sized(_sprite.Size.X, _sprite.Size.Y).Asleep();
        _pieces.Add((piece, distance));
        Node.Add(piece);
        return piece;
    }

    private void Unfold()
    {
        foreach (var (piece, distance) in _pieces)
            piece.SetActive(distance < World.Screen.Beside);
    }
}
