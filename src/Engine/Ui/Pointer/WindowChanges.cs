using System.Numerics;
using static Engine.Existence;

namespace Engine;

/// <summary>A component whose node opens above other things.</summary>
public interface IWindow
{
    /// <summary>So long a hail of clicks goes nowhere in it.</summary>
    float SecondsToRead => 1.5f;
}

/// <summary>
/// A component whose node does what nobody can take back: on the spot where the player has clicked a window away, it waits longest,
/// and in a window that has just opened, by his own click too, it takes none of a hail of clicks.
/// </summary>
public interface IFinal;

/// <summary>
/// Which windows have just opened or closed, so that a click never does what the player has had no time to see. What lay
/// below one that closes takes none for a moment: it came too late. After that, as in one that opens, a click that follows
/// another at once still goes nowhere, until one has counted or he has had time to read. Who opens or closes a window himself is
/// held back only as long as he stays on the spot.
/// </summary>
internal sealed class WindowChanges(World world)
{
    /// <summary>Enough for who expects the window.</summary>
    private const float SecondsToSee = 0.2f;

    private const float SecondsToNotice = 0.5f;

    /// <summary>Nobody answers faster to what he sees.</summary>
    private const float SecondsToAnswer = 0.4f;

    /// <summary>From here on a fading window shows more than it lets through.</summary>
    private const float LeastAlpha = 0.5f;

    private readonly List<Change> _all = [];
    private readonly DrawnOrder _order = new();

    public void Open(CanvasGroup group)
    {
        if (group.Get<IWindow>() == null)
            return;
        _all.RemoveAll(change => change.Window == group);
        _all.Add(new Change(group, null) { Since = world.Clock.RealTime, Cause = world.PointerEvents.Cause });
    }

    /// <summary>To be called while the group still catches the pointer, or has just been switched off.</summary>
    public void Close(CanvasGroup group)
    {
        if (group.Get<IWindow>() == null)
            return;
        _all.RemoveAll(change => change.Window == group && change.HasOpened);
        if (world.Cameras.Main is not { } camera || !CanvasGroup.LetsCatch(group.Node) || CanvasGroup.AlphaOf(group.Node) <= 0)
            return;
        var areas = new List<Bounds>();
        Collect(group.Node, camera, areas);
        if (areas.Count > 0)
            _all.Add(new Change(group, areas) { Since = world.Clock.RealTime, Cause = world.PointerEvents.Cause });
    }

    /// <summary>Whoever presses has looked.</summary>
    public void Forget() => _all.Clear();

    /// <summary>The player is about to press on another spot.</summary>
    /// <param name="point">On the screen, in pixels.</param>
    public void GoOn(Vector2 point)
    {
        _all.RemoveAll(change => !change.HasOpened && change.Cause is { } place && !place.Contains(point));
        _all.ForEach(static change => change.TakesQuickClicks = !change.HasOpened || change.Cause != null);
    }

    /// <summary>Once a frame: what a player sees changes only in the middle of a fade.</summary>
    public void Update()
    {
        var now = world.Clock.RealTime;
        for (var i = _all.Count - 1; i >= 0; i--)
        {
            if (IsSeen(_all[i].Window) != _all[i].HasOpened)
                _all[i].Since = now;
            else if (now - _all[i].Since >= _all[i].SecondsToRead)
                _all.RemoveAt(i);
        }
    }

    /// <summary>Whether a player can mean a click. The first one that he can shows that he has seen what changed.</summary>
    /// <param name="point">On the screen, in pixels.</param>
    /// <param name="pause">Seconds since the press before.</param>
    /// <param name="isRepeated">It was pressed last, so he knows it, also if something lay above it meanwhile.</param>
    public bool LetClick(Node element, Vector2 point, float pause, bool isRepeated)
    {
        var changes = _all.FindAll(change => change.HasOpened ? PointerEvents.IsOnPath(change.Window.Node, element) : !isRepeated && Uncovers(change, element, point));
        if (changes.Exists(change => IsTooEarly(change, element, pause)))
            return false;
        if (Reach.Reacts(element))
            _all.RemoveAll(changes.Contains);
        return true;
    }

    private static bool IsSeen(CanvasGroup window) =>
        Exists(window) && window.IsActiveAndEnabled && CanvasGroup.AlphaOf(window.Node) > LeastAlpha;

    private bool IsTooEarly(Change change, Node element, float pause)
    {
        var (age, isFinal) = (world.Clock.RealTime - change.Since, element.Get<IFinal>() != null);
        if (change.HasOpened && isFinal)
            return Math.Min(age, pause) < SecondsToAnswer;
        var seconds = change switch
        {
            { HasOpened: true } => change.TakesQuickClicks ? SecondsToSee : 0,
            { Cause: not null } when isFinal => change.SecondsToRead,
            _ => SecondsToNotice,
        };
        return age < seconds || !change.TakesQuickClicks && pause < SecondsToAnswer;
    }

    private bool Uncovers(Change change, Node element, Vector2 point) =>
        change.Areas!.Exists(area => area.Contains(point)) && !(Exists(change.Window) && _order.Compare(element, change.Window.Node) > 0);

    /// <summary>All that caught the pointer.</summary>
    private static void Collect(Node node, CameraView camera, List<Bounds> areas)
    {
        if (node is RectNode rect && node.Get<Graphic>() is { Enabled: true, IsRayCastTarget: true })
            areas.Add(camera.WorldToScreen(rect.WorldBounds));
        foreach (var child in node.ChildList)
        {
            if (child.ActiveSelf && child.Get<CanvasGroup>() is not { Enabled: true, BlocksRayCasts: false })
                Collect(child, camera, areas);
        }
    }

    /// <param name="areas">Where a closed window caught the pointer; none for one that has opened.</param>
    private sealed class Change(CanvasGroup window, List<Bounds>? areas)
    {
        public CanvasGroup Window => window;

        public List<Bounds>? Areas => areas;

        public bool HasOpened => areas == null;

        public float SecondsToRead { get; } = window.Get<IWindow>()!.SecondsToRead;

        /// <summary>Where the player clicked to open or close it.</summary>
        public Bounds? Cause { get; init; }

        /// <summary>One that follows another at once counts too.</summary>
        public bool TakesQuickClicks { get; set; }

        public float Since { get; set; }
    }
}
