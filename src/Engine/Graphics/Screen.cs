using System.Numerics;

namespace Engine;

/// <summary>
/// The player's screen in pixels, y up from the lower left, and the picture of fixed shape that stands in its middle.
/// A game without a window has one too, so that presses can be replayed.
/// </summary>
public sealed class Screen
{
    /// <summary>World units per drawing unit.</summary>
    public const float Unit = 0.01f;

    private Vector2 _size;

    internal Screen(WorldOptions options)
    {
        PictureUnits = options.PictureSize;
        ZeroRow = options.ZeroRow;
        Size = options.ScreenSize;
    }

    /// <summary>Drawing units that the picture shows, whatever the size of the window.</summary>
    public Vector2 PictureUnits { get; }

    /// <summary>The row of the picture, in drawing units from above, on which height 0 lies for a camera at rest.</summary>
    public float ZeroRow { get; }

    public Vector2 Size
    {
        get => _size;
        set
        {
            if (_size == value || value.X < 1 || value.Y < 1)
                return;
            _size = value;
            Picture = Bounds.Around(value / 2, PictureUnits * PixelsPerUnit);
            Resized?.Invoke();
        }
    }

    public event Action? Resized;

    /// <summary>There is a window, or one is being opened, so drawings are worth painting.</summary>
    public bool IsSeen { get; set; }

    /// <summary>The window has shown a first picture.</summary>
    internal bool ShowsPicture { get; set; }

    /// <summary>Whether the player's keys go to the window.</summary>
    public bool HasFocus
    {
        get;
        set
        {
            HasLostFocus = !value && (field || HasLostFocus);
            field = value;
        }
    }

    /// <summary>The player has turned to another program. A window that never had his keys has not lost them.</summary>
    public bool HasLostFocus { get; private set; }

    /// <summary>Where the picture stands. A wider window shows more of the world beside it, a taller one leaves room above and below.</summary>
    public Bounds Picture { get; private set; }

    /// <summary>The part of the window in which the game is drawn: the picture's rows from edge to edge.</summary>
    public Bounds Drawn => new(0, Picture.Bottom, Size.X, Picture.Height);

    /// <summary>Drawing units that are seen on each side of the picture; nothing at all unless the window is wider than that.</summary>
    public float Beside => Math.Max((PictureUnits.Y * Size.X / Size.Y - PictureUnits.X) / 2, 0);

    /// <summary>Screen pixels per drawing unit.</summary>
    public float PixelsPerUnit => Math.Min(Size.X / PictureUnits.X, Size.Y / PictureUnits.Y);
}
