using System.Numerics;
using static Engine.Existence;

namespace Engine;

/// <summary>A component whose node opens above other things. When it closes, it leaves an afterimage.</summary>
public interface IWindow;

/// <summary>
/// Where windows have just closed. What lay below them takes no clicks until a player has seen it for a moment, so
/// that the second click of two, or one that came too late, goes nowhere.
/// </summary>
internal sealed class Afterimages(World world)
{
    private const float SecondsToSee = 0.5f;

    /// <summary>From here on a fading window hides more than it shows.</summary>
    private const float LeastAlpha = 0.5f;

    private readonly List<Afterimage> _all = [];
    private readonly DrawnOrder _order = new();

    /// <summary>To be called while a group still catches the pointer, or has just been switched off. Only windows leave something.</summary>
    public void Leave(CanvasGroup window)
    {
        if (window.Get<IWindow>() == null || world.Cameras.Main is not { } camera)
            return;
        if (!CanvasGroup.LetsCatch(window.Node) || CanvasGroup.AlphaOf(window.Node) <= 0)
            return;
        var areas = new List<Bounds>();
        Collect(window.Node, camera, areas);
        if (areas.Count > 0)
            _all.Add(new Afterimage(window, areas) { Since = world.Clock.RealTime });
    }

    /// <summary>The window is back, or whoever presses has looked.</summary>
    public void Forget(CanvasGroup? window = null) => _all.RemoveAll(image => window == null || image.Window == window);

    /// <summary>Once a frame: a window that fades out still hides what lies below.</summary>
    public void Update()
    {
        if (_all.Count == 0)
            return;
        foreach (var image in _all)
        {
            if (Exists(image.Window) && image.Window.IsActiveAndEnabled && CanvasGroup.AlphaOf(image.Window.Node) > LeastAlpha)
                image.Since = world.Clock.RealTime;
        }
        _all.RemoveAll(IsOver);
    }

    /// <param name="point">On the screen, in pixels.</param>
    public bool Covers(Node element, Vector2 point) => _all.Exists(image => image.Contains(point) && !IsAbove(element, image.Window));

    private bool IsOver(Afterimage image) => world.Clock.RealTime - image.Since >= SecondsToSee;

    private bool IsAbove(Node element, CanvasGroup window) => Exists(window) && _order.Compare(element, window.Node) > 0;

    /// <summary>All that caught the pointer.</summary>
    private static void Collect(Node node, CameraView camera, List<Bounds> areas)
    {
        if (node is RectNode rect && node.Get<Graphic>() is { Enabled: true, IsRayCastTarget: true })
            areas.Add(new Bounds(camera.WorldToScreen(rect.WorldBounds.Min), camera.WorldToScreen(rect.WorldBounds.Max)));
        foreach (var child in node.ChildList)
        {
            if (child.ActiveSelf && child.Get<CanvasGroup>() is not { Enabled: true, BlocksRayCasts: false })
                Collect(child, camera, areas);
        }
    }

    private sealed class Afterimage(CanvasGroup window, List<Bounds> areas)
    {
        public CanvasGroup Window => window;

        public float Since { get; set; }

        public bool Contains(Vector2 point) => areas.Exists(area => area.Contains(point));
    }
}
