/*
 * Drives a scripted pointer and the Escape key frame by frame and checks which element answers,
 * and when windows hold clicks back. Canvas and Button build the scene, Tap and Drag play the
 * input, Play lets time pass, and the buttons and witnesses write to the shared _log that the
 * assertions read. Positions are horizontal distances from the middle, so a button at 0 reaches
 * from -50 to 50. The later tests depend on exact pauses between taps, in which the frames of each
 * tap count too.
 */
using System.Numerics;

namespace Engine.Tests.Ui;

public class PointerTests : IDisposable
{
    private readonly World _world = new();
    private readonly ScriptedInput _hands = new();
    private readonly List<string> _log = [];

    public PointerTests()
    {
        _world.Input.Source = _hands;
        _world.Scenes.Put(new Node("Camera") { new CameraView() });
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_click_is_a_press_and_a_release_over_the_same_reacting_button()
    {
        var group = new CanvasGroup();
        Canvas(0, new RectNode { group, Button("A", 0) }, Button("B", 300));

        Tap(0);
        // Pressed on A and released on B, so neither clicks. The next tap fails because the group
        // does not react; once the group is disabled its setting no longer counts, which gives the
        // second A.
        Drag(0, 300);
        group.Interactable = false;
        Tap(0);
        group.Enabled = false;
        Tap(0);

        Assert.Equal(["A", "A"], _log);
    }

    [Fact]
    public void What_is_drawn_topmost_takes_the_press()
    {
        var lifted = Button("lifted", 0);
        Canvas(0, lifted, Button("later", 0));
        var overlay = Canvas(100, new RectNode("Veil") { new Image() }.Sized(2000, 2000));
        // The veil on the canvas of order 100 takes this press, so nothing is logged.
        Tap(0);

        var canvas = new Canvas { Order = 101, StandsAlone = true };
        lifted.Add(canvas);
        // Order 101 alone is not enough: without a RayCaster of its own the lifted canvas is not
        // hit. The tap after the caster is added gives "lifted".
        Tap(0);
        var caster = lifted.Add<RayCaster>();
        Tap(0);
        caster.Destroy();
        canvas.Destroy();
        // Back on the lower canvas the button is under the veil again. With the overlay off,
        // "later" wins over "lifted" because it is the later sibling.
        Tap(0);
        overlay.SetActive(false);
        Tap(0);

        Assert.Equal(["lifted", "later"], _log);
    }

    [Fact]
    public void Escape_clicks_the_topmost_way_out_and_none_below_a_window_without_one()
    {
        Canvas(0, WayOut("page", 0));
        var popup = Canvas(100, new RectNode("Veil") { new Image() }.Sized(2000, 2000), WayOut("popup", 300));
        var forced = Canvas(200, new RectNode("Veil") { new Image() }.Sized(2000, 2000));

        // The forced window has no EscapeKey, so this press does nothing at all instead of
        // reaching the popup beneath it.
        Escape();
        forced.SetActive(false);
        Escape();
        popup.SetActive(false);
        Escape();

        Assert.Equal(["popup", "page"], _log);

        RectNode WayOut(string name, float x)
        {
            var button = Button(name, x);
            button.Add(new EscapeKey());
            return button;
        }

        void Escape()
        {
            _hands.PressKey(Keys.Escape);
            // The key stays down for two frames, so a click repeated while it is held would show
            // up as an extra entry in the log.
            _world.Frame();
            _world.Frame();
            _hands.ReleaseKey(Keys.Escape);
            _world.Frame();
        }
    }

    [Theory]
    [InlineData(5, "block")]
    [InlineData(15, "veil")]
    public void A_canvas_on_a_thing_of_the_world_takes_clicks_in_the_order_of_that_thing(int veilOrder, string hit)
    {
        var group = new SortingGroup { Order = 10 };
        _world.Scenes.Put(new Node("Block") { group, Canvas(1000, Button("block", 0)) });
        Canvas(veilOrder, Button("veil", 0));

        // The canvas has order 1000, yet the group's 10 decides: a veil of order 5 lies below the
        // block and one of 15 above it. With the group disabled 1000 counts again, so the second
        // tap hits the block either way.
        Tap(0);
        group.Enabled = false;
        Tap(0);

        Assert.Equal([hit, "block"], _log);
    }

    [Fact]
    public void A_group_that_blocks_nothing_lets_the_pointer_through()
    {
        Canvas(0, Button("behind", 0), new RectNode { new CanvasGroup { BlocksRayCasts = false }, Button("before", 0) });

        Tap(0);

        Assert.Equal(["behind"], _log);
    }

    [Fact]
    public void What_is_scaled_to_nothing_is_nowhere_in_the_way()
    {
        var shrunk = Button("shrunk", 0);
        Canvas(0, Button("behind", 0), shrunk);

        // The shrunk button is last and would otherwise take the tap. At scale zero the one behind
        // gets it, and at full scale the topmost one is back.
        shrunk.LocalScale = Vector2.Zero;
        Tap(0);
        shrunk.LocalScale = Vector2.One;
        Tap(0);

        Assert.Equal(["behind", "shrunk"], _log);
    }

    /// <summary>
    /// At 48 the press is inside the half width of 50, but after shrinking to 0.9 the edge is at 45
    /// and the release falls outside. The click must still count, unless the veil has come up in
    /// between.
    /// </summary>
    [Theory]
    [InlineData(48, false, "A")]
    [InlineData(48, true, "")]
    [InlineData(0, false, "A")]
    public void A_button_that_shrinks_when_pressed_is_clicked_at_its_rim_too_unless_something_has_covered_it(float x, bool isCovered, string clicked)
    {
        var button = Button("A", 0);
        var veil = new RectNode("Veil") { new Image() }.Sized(2000, 2000).Asleep();
        // The veil is the last child of the canvas, so switching it on during the press puts it
        // above the button before the release. With false it merely stays asleep.
        button.Add(new Shrinking(() => veil.SetActive(isCovered)));
        Canvas(0, Button("behind", 0), button, veil);

        Tap(x);

        Assert.Equal(clicked, string.Join(' ', _log));
    }

    [Fact]
    public void Sliding_off_leaves_the_element_and_the_release_still_reaches_it()
    {
        var witness = Button("A", 0);
        witness.Add(new Witness(_log));
        Canvas(0, witness, Button("B", 300));

        // A frame without a press comes first, so "move" is logged on its own. The drag then gives
        // "down", "exit" when the pointer reaches B, and "up" although the release is over B. No
        // button name appears, since nothing was clicked.
        _hands.Pointer = At(0);
        _world.Frame();
        Drag(0, 300);

        Assert.Equal(["move", "down", "exit", "up"], _log);
    }

    [Fact]
    public void Only_what_a_click_would_reach_is_lit_under_the_mouse()
    {
        var group = new CanvasGroup();
        var (ready, resting) = (Button("ready", 0), Button("resting", 300));
        var everywhere = Button("everywhere", 0);
        everywhere.Add(new SpansWindow());
        Canvas(0, everywhere, ready, new RectNode { group, resting });
        group.Interactable = false;

        Assert.Equal("ready", Lit(0));
        // The resting button is under the pointer but does not react, so it stays dark, and the
        // light does not fall through to the button below it.
        Assert.Equal("", Lit(300));
        group.Interactable = true;
        Assert.Equal("resting", Lit(300));
        Assert.Equal("", Lit(600));

        string Lit(float x)
        {
            _hands.Pointer = At(x);
            _world.Frame();
            // Looks at the three buttons together, so one that stayed lit after the pointer left
            // would show as a second name.
            return string.Join(' ', new[] { everywhere, ready, resting }.Where(static button => button.Need<Image>().Material != null).Select(static button => button.Name));
        }
    }

    [Fact]
    public void A_press_that_begins_outside_and_slides_in_is_no_press_here()
    {
        var area = Button("A", 0);
        area.Add(new Witness(_log));
        Canvas(0, area);

        // Pressed at 300 and slid onto the area while held: it learns of the movement but gets
        // neither "down" nor "up".
        Drag(300, 0);

        Assert.Equal(["move"], _log);
    }

    [Fact]
    public void A_press_on_a_button_that_is_dragged_scrolls_what_is_around_it()
    {
        var button = Button("A", 0);
        var list = new RectNode { new Image(), new Dragged(_log), button }.Sized(800, 800);
        Canvas(0, list);

        // The release at 30 is still inside the button, yet the drag belongs to the list and gives
        // no click. The movement of 30 is logged as 0.3 because the canvas is scaled by 0.01. The
        // tap that follows does not move and clicks as usual.
        Drag(0, 30);
        Tap(0);

        Assert.Equal(["begin", "0.3", "end", "A"], _log);
    }

    [Theory]
    [InlineData("hidden")]
    [InlineData("asleep")]
    [InlineData("destroyed")]
    public void The_second_click_of_two_never_reaches_what_lay_below_a_window(string way)
    {
        var group = new CanvasGroup();
        var window = new RectNode("Window") { group, new Window(), Button("close", 0) };
        Canvas(0, Button("below", 0), Button("beside", 200), window);
        window.GetInChildren<Button>()!.Clicked += () => Close(way, group);

        Tap(0);
        // The second tap on the same spot is swallowed, while the one 200 away counts at once.
        // After another half second the spot itself is free and "below" is clicked.
        Tap(0);
        Tap(200);
        Play(0.5f);
        Tap(0);

        Assert.Equal(["close", "beside", "below"], _log);
    }

    [Theory]
    [InlineData(true, 0.15f, "close beside")]
    [InlineData(true, 0.05f, "close")]
    [InlineData(false, 0.15f, "close")]
    public void Who_closes_a_window_goes_on_elsewhere_if_he_aims_and_who_loses_one_is_given_a_moment(bool byHand, float pause, string clicked)
    {
        var group = new CanvasGroup();
        var window = new RectNode("Window") { group, new Window(), Veil(), Button("close", 0) };
        Canvas(0, Button("below", 0), Button("beside", 200), window);
        if (byHand)
            window.GetInChildren<Button>()!.Clicked += () => Close("hidden", group);

        Tap(0);
        Play(0.2f);
        // Closes the window only where the click has not done so; for a window closed by hand it
        // sets the same values again.
        Close("hidden", group);
        // Swallowed in all three cases. The pause that follows runs from this tap: by hand 0.15
        // seconds are enough for "beside" and 0.05 are not, and for a window taken away by code
        // even 0.15 are too short.
        Tap(0);
        Play(pause);
        Tap(200);

        Assert.Equal(clicked, string.Join(' ', _log));
    }

    [Fact]
    public void What_cannot_be_taken_back_waits_longer_where_a_window_was_clicked_away()
    {
        var group = new CanvasGroup();
        // Made wide, but centred like the close button, so both later taps at 0 land on it.
        var start = Button("start", 0).Sized(600, 100);
        start.Add(new Final());
        Canvas(0, start, new RectNode("Window") { group, new Window(), Button("close", 0) });
        group.Node.GetInChildren<Button>()!.Clicked += () => Close("hidden", group);

        Tap(0);
        // A tap 0.9 seconds after the closing is still too early for a Final button. The further
        // 0.6 bring the wait to about 1.5 seconds, and then it clicks.
        Play(0.9f);
        Tap(0);
        Assert.Equal(["close"], _log);
        Play(0.6f);
        Tap(0);
        Assert.Equal(["close", "start"], _log);
    }

    [Theory]
    [InlineData(true, 200, "open cross")]
    [InlineData(true, 0, "open")]
    [InlineData(true, -200, "open")]
    [InlineData(false, 200, "open")]
    public void Who_opens_a_window_himself_can_use_it_as_soon_as_he_sees_it_but_for_the_spot_of_his_click_and_what_is_final(bool byHand, float x, string clicked)
    {
        var pay = Button("pay", -200);
        pay.Add(new Final());
        var window = new RectNode("Window") { new CanvasGroup(), new Window(), Veil(), Button("again", 0), Button("cross", 200), pay }.Asleep();
        Canvas(0, Button("open", 0), window);
        if (byHand)
            window.Parent!.GetInChildren<Button>()!.Clicked += () => window.SetActive(true);

        Tap(0);
        Play(0.12f);
        // Opens the window only in the case where the click did not; otherwise it is on already.
        window.SetActive(true);
        // Two taps on the same place, one 0.12 seconds after the first click and one more than 0.2
        // later. Only "cross" in the window opened by hand gets through, and only once. The spot
        // of the opening click, the Final button and a window that came by itself give nothing.
        Tap(x);
        Play(0.2f);
        Tap(x);

        Assert.Equal(clicked, string.Join(' ', _log));
    }

    [Theory]
    [InlineData(0.2f, "buy buy")]
    [InlineData(0.6f, "buy")]
    public void A_window_that_comes_and_goes_lets_the_next_click_of_a_quick_row_through_but_no_late_one(float seconds, string clicked)
    {
        // The window is there from the start but lets clicks through, so the first tap buys. It
        // then blocks for the given time and vanishes: after 0.2 seconds the next tap on the same
        // spot counts, after 0.6 it does not.
        var group = new CanvasGroup { BlocksRayCasts = false };
        Canvas(0, Button("buy", 0), new RectNode("Window") { group, new Window(), Veil() });

        Tap(0);
        group.BlocksRayCasts = true;
        Play(seconds);
        (group.BlocksRayCasts, group.Alpha) = (false, 0);
        Tap(0);

        Assert.Equal(clicked, string.Join(' ', _log));
    }

    [Fact]
    public void Quick_play_goes_on_while_windows_come_and_go()
    {
        var (group, aim) = (new CanvasGroup { BlocksRayCasts = false }, new RectNode("Aim") { new Image(), new Witness(_log) }.Sized(100, 100).At(300, 0));
        Canvas(0, Button("buy", 0), Button("other", 150), aim, new RectNode("Window") { group, new Window(), Veil() });
        Canvas(1, Button("above", -200));

        Tap(0);
        group.BlocksRayCasts = true;
        Play(0.2f);
        (group.BlocksRayCasts, group.Alpha) = (false, 0);
        // The row of taps on "buy" goes on. "other" lay under the same window and was not being
        // clicked, so it is left out, while the button on the higher canvas and the Witness on
        // "Aim" answer.
        Tap(0);
        Tap(150);
        Tap(-200);
        Tap(300);

        Assert.Equal(["buy", "buy", "above", "move", "down", "up"], _log);
    }

    /// <summary>
    /// After 0.7 seconds both taps count. Two quick ones right after the opening give nothing, and
    /// eleven in that same rhythm give just one "take".
    /// </summary>
    [Theory]
    [InlineData(0.7f, 0.1f, "open take take")]
    [InlineData(0.1f, 0.1f, "open")]
    [InlineData(0.1f, 0.1f, "open take", 11)]
    public void Clicks_that_rain_down_on_a_window_that_opens_count_when_it_has_been_seen_and_a_single_one_at_once(float first, float rest, string counted, int clicks = 2)
    {
        var window = new RectNode("Window") { new CanvasGroup(), new Window(), Veil(), Button("take", 0) }.Asleep();
        Canvas(0, Button("open", 0), window);
        window.Parent!.GetInChildren<Button>()!.Clicked += () => window.SetActive(true);

        Tap(0);
        Play(first);
        // Each round lasts the rest plus the three frames of the tap.
        for (var i = 0; i < clicks; i++)
        {
            Tap(0);
            Play(rest);
        }

        Assert.Equal(counted, string.Join(' ', _log));
    }

    private static RectNode Veil() => new RectNode("Veil") { new Image() }.Sized(2000, 2000);

    /// <summary>
    /// Three ways for a window to go: invisible and letting the pointer through while its node
    /// stays active, switched off, or destroyed. Another word does nothing.
    /// </summary>
    private static void Close(string way, CanvasGroup group)
    {
        switch (way)
        {
            case "hidden": (group.BlocksRayCasts, group.Alpha) = (false, 0); break;
            case "asleep": group.Node.SetActive(false); break;
            case "destroyed": group.Node.Destroy(); break;
        }
    }

    /// <summary>
    /// Runs whole frames until at least the given seconds have passed, so the time is rounded up.
    /// </summary>
    private void Play(float seconds)
    {
        for (var time = 0f; time < seconds; time += Clock.FrameLength)
            _world.Frame();
    }

    /// <summary>
    /// Children are added in the order given, and a later one lies above an earlier one. The canvas
    /// is 1080 by 1920, scaled by 0.01 to 10.8 by 19.2 in the world. The returned node lets a test
    /// switch the whole canvas off.
    /// </summary>
    private RectNode Canvas(int order, params RectNode[] children)
    {
        var canvas = new RectNode("Canvas") { new Canvas { Order = order }, new RayCaster() };
        foreach (var child in children)
            canvas.Add(child);
        return _world.Scenes.Put(canvas.Sized(1080, 1920).Scaled(0.01f));
    }

    private RectNode Button(string name, float x) =>
        new RectNode(name) { new Image(), new Button(() => _log.Add(name)) }.Sized(100, 100).At(x, 0);

    private void Tap(float x) => Drag(x, x);

    /// <summary>
    /// Press, move and release each get a frame of their own, because the input is read once per
    /// frame and a press set and cleared between two frames would go unseen. A tap is the same with
    /// both ends equal.
    /// </summary>
    private void Drag(float from, float to)
    {
        _hands.Pointer = At(from);
        _hands.IsPressed = true;
        _world.Frame();
        _hands.Pointer = At(to);
        _world.Frame();
        _hands.IsPressed = false;
        _world.Frame();
    }

    /// <summary>
    /// 540 is the middle of the 1080 wide canvas; the height is the same for all tests.
    /// </summary>
    private static Vector2 At(float x) => new(540 + x, 870);

    private sealed class Shrinking(Action pressed) : UiComponent, IPointerDown, IPointerUp
    {
        public void OnPointerDown(PointerEvent pointer)
        {
            // Shrinks before running the callback, so both the smaller size and whatever the
            // callback shows are in place when the release is judged.
            Node.Scaled(0.9f);
            pressed();
        }

        public void OnPointerUp(PointerEvent pointer) => Node.Scaled(1);
    }

    /// <summary>
    /// Has no code of its own: the interface is all it adds to a node, and the tests on waiting
    /// times depend on it.
    /// </summary>
    private sealed class Window : UiComponent, IWindow;

    private sealed class Final : UiComponent, IFinal;

    private sealed class Witness(List<string> log) : Component, IPointerDown, IPointerUp, IPointerExit, IPointerMove
    {
        public void OnPointerDown(PointerEvent pointer) => log.Add("down");
        public void OnPointerUp(PointerEvent pointer) => log.Add("up");
        public void OnPointerExit(PointerEvent pointer) => log.Add("exit");
        public void OnPointerMove(PointerEvent pointer) => log.Add("move");
    }

    private sealed class Dragged(List<string> log) : Component, IPointerDrag
    {
        public void OnDragBegin(PointerEvent pointer) => log.Add("begin");
        public void OnDrag(PointerEvent pointer) => log.Add(pointer.Movement.X.ToString("0.##"));
        public void OnDragEnd(PointerEvent pointer) => log.Add("end");
    }
}
