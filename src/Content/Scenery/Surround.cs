/*
 * Draws scenery into the part of a wide window that the picture leaves free. Show and Repeat
 * collect sprites in _pieces, LateUpdate remembers what the main camera sees, and OnStart hands
 * the screen a callback that reads both at each call. The callback lays down a plain colour, then
 * the shaded pieces in the order they were added, and last the frame.
 */
using System.Numerics;
using Zorvel.Content.Ui;

namespace Zorvel.Content.Scenery;

/// <summary>The land goes on in the shade beside the picture when a window is wide; it stays there until the next land comes.</summary>
public sealed class Surround : Component, ILateUpdate
{
    private const float FrameWidth = 10;

    private static readonly Color Empty = Color.Hex("#241F4A");
    private static readonly Color Shade = Color.Hex("#8078AC");
    private static readonly Color Frame = Color.Hex(Kit.Plum);

    private readonly List<Piece> _pieces = [];
    private Bounds _view;

    /// <summary>While there is no land yet.</summary>
    public static void DrawPlain(DrawList list, Bounds window) => list.Add(window, Matrix3x2.Identity, Empty);

    /// <summary>Shows something once, before all that was added earlier.</summary>
    public void Show(Node node) => Repeat(node, 0);

    /// <summary>The same again and again to both sides.</summary>
    /// <param name="mirrored">Every other time, for what doesn't join its own beginning.</param>
    public void Repeat(Node node, float every, bool mirrored = false)
    {
        // With sorting groups, views are sorted only within their own group, and the groups keep
        // the order in which they were found. Without any, the whole node counts as one figure.
        IEnumerable<Node> figures = node.GetAllInChildren<SortingGroup>() is { Count: > 0 } groups ? groups.Select(static group => group.Node) : [node];
        foreach (var view in figures.SelectMany(static figure => figure.GetAllInChildren<SpriteView>().OrderBy(static view => view.Order)))
            _pieces.Add(new Piece(view, every, mirrored));
    }

    public void LateUpdate() => _view = World.Cameras.Main?.View ?? _view;

    protected override void OnStart()
    {
        var picture = new Bounds(Vector2.Zero, World.Screen.PictureUnits);
        World.Screen.Surround = (list, window) => Draw(list, window, picture);
    }

    private void Draw(DrawList list, Bounds window, Bounds picture)
    {
        DrawPlain(list, window);
        // From world units to picture units: a picture 1080 wide over a view 10.8 wide gives 100.
        // Distances between copies are scaled by the same number further down.
        var zoom = picture.Width / _view.Width;
        var toPicture = Matrix3x2.CreateTranslation(-_view.Min) * Matrix3x2.CreateScale(zoom);
        foreach (var piece in _pieces)
        {
            if (piece.View.Node.ActiveSelf)
                Draw(list, piece with { Every = piece.Every * zoom }, toPicture, window, picture);
        }
        list.Add(new Bounds(-FrameWidth, window.Bottom, picture.Width + 2 * FrameWidth, window.Height), Matrix3x2.Identity, Frame);
    }

    private static void Draw(DrawList list, Piece piece, Matrix3x2 toPicture, Bounds window, Bounds picture)
    {
        var (view, every, mirrored) = piece;
        var place = Matrix3x2.CreateScale(Screen.Unit) * view.Node.ToWorld * toPicture;
        var area = view.Bounds.Transform(toPicture);
        // Half the window's width in steps, and two to spare: 2000 wide with a step of 300 gives 3
        // + 2, so copies run from -5 to 5. A step of 0 means the piece itself alone, and avoids
        // the division.
        var reach = every == 0 ? 0 : (int)(window.Width / 2 / every) + 2;
        for (var copy = -reach; copy <= reach; copy++)
        {
            // Compared with 0 and not 1, because the remainder of a negative odd number is -1.
            var side = mirrored && copy % 2 != 0 ? -1 : 1;
            var shift = Matrix3x2.CreateScale(side, 1, picture.Size / 2) * Matrix3x2.CreateTranslation(copy * every, 0);
            var there = area.Transform(shift);
            // Copies outside the window, or wholly within the picture's width, are left out.
            if (there.Right > window.Left && there.Left < window.Right && (there.Left < picture.Left || there.Right > picture.Right))
                list.Add(view.Sprite!, place * shift, view.Color * Shade);
        }
    }

    private readonly record struct Piece(SpriteView View, float Every, bool Mirrored);
}
