/*
 * Checks scroll views, recycling lists and carousels by pulling with PlayerHand or turning a
 * scripted wheel, then letting frames run until the movement has settled. The constructor stops
 * the world's clock by setting its scale to zero, so all scrolling here has to work while game
 * time stands still. Show and ShowList put a view of 500 by 500 on a canvas, and Numbers supplies
 * rows of 100, which makes the expected positions easy to count.
 */
using System.Numerics;

namespace Engine.Tests.Ui;

public class ScrollTests : IDisposable
{
    private readonly World _world = new();
    private readonly PlayerHand _hand;

    public ScrollTests()
    {
        _hand = new PlayerHand(_world);
        _world.Scenes.Put(new Node("Camera") { new CameraView() });
        _world.Clock.Scale = 0;
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_list_follows_the_finger_and_comes_back_from_beyond_its_end()
    {
        var content = new RectNode("Content").AlongTop(1000);
        var view = Show(new ScrollView(content), content);

        Assert.Equal(new Vector2(0, 1), view.NormalizedPosition);
        // The content is 1000 in a view of 500, so 500 can be scrolled. From 1 at the top, a pull
        // of 300 leads to about 1 - 300 / 500 = 0.4, and whatever it glides on must stay within 0.
        Pull(0, 300);
        Wait(120);
        Assert.InRange(view.NormalizedPosition.Y, 0, 0.5f);
        view.NormalizedPosition = new Vector2(0, 1);
        Pull(0, -200);
        // Pulled the other way from the start, the list goes beyond its end while held and must
        // come back to 1 by itself.
        Assert.True(view.NormalizedPosition.Y > 1);
        Wait(120);

        Assert.Equal(1, view.NormalizedPosition.Y, 3);
    }

    /// <summary>
    /// One notch moves 0.24 of the 500 that can be scrolled, which is 120. Upright lists start at 1
    /// and lying ones at 0, so the same turn lowers one value and raises the other.
    /// </summary>
    [Theory]
    [InlineData(false, 1, 0.76f)]
    [InlineData(true, 0, 0.24f)]
    public void The_wheel_turns_on_and_back_to_the_start(bool lies, float start, float next)
    {
        var content = new RectNode("Content").Sized(1000, 1000).Pinned(Anchor.TopLeft);
        var view = Show(new ScrollView(content) { Horizontal = lies, Vertical = !lies }, content);
        var mouse = new ScriptedInput { Pointer = _hand.OnScreen(540, 1050) };
        _world.Input.Source = mouse;

        Turn(-1);
        Assert.Equal(next, Place(), 3);
        // Five notches back are more than the one turned on, and the list must stop at its start.
        Turn(5);

        Assert.Equal(start, Place(), 3);

        void Turn(float notches)
        {
            mouse.TurnWheel(notches);
            _world.Frame();
        }

        float Place() => lies ? view.NormalizedPosition.X : view.NormalizedPosition.Y;
    }

    [Fact]
    public void Only_visible_rows_have_views_and_they_are_used_again()
    {
        var source = new Numbers(1000);
        var list = ShowList(source);

        Assert.Equal([0, 1, 2, 3, 4], Shown());
        list.Jump(500);
        Assert.Equal([500, 501, 502, 503, 504], Shown());
        list.Jump(500, atView: 0.5f);
        // Row 500 begins at 50000 and is set to the middle of the view, so the view reaches from
        // 49750 to 50250. That cuts rows 497 and 502, and six are visible.
        Assert.Equal([497, 498, 499, 500, 501, 502], Shown());
        // The last row cannot stand at the top, so the list stops with its final five rows in
        // view.
        list.Jump(999);

        Assert.Equal([995, 996, 997, 998, 999], Shown());
        Assert.Null(list.ViewOf(0));
        // Six is the most that was visible at one time, so no jump made more views than that.
        Assert.Equal(6, source.Made);

        // Sorted, because reused views need not lie among the children in the order of their rows.
        IEnumerable<int> Shown() => list.Scroll.Content.Children
            .Where(row => row.IsActive).Select(row => row.Need<Number>().Value).Order();
    }

    [Fact]
    public void A_reload_keeps_the_place_or_goes_to_the_start()
    {
        var source = new Numbers(100);
        var list = ShowList(source);
        list.Position = 1234;

        source.Count = 50;
        list.ReloadInPlace();
        // 50 rows leave 5000 - 500 = 4500 to scroll, so 1234 is still valid. Three rows fill only
        // 300 of 500 and force the list to 0.
        Assert.Equal(1234, list.Position, 1);
        source.Count = 3;
        list.ReloadInPlace();
        Assert.Equal(0, list.Position, 1);
        source.Count = 100;
        // The source has grown but the list has not been reloaded, so it still has the length of
        // three rows and nowhere to go.
        list.TweenTo(40, 0.3f);
        Wait(30);
        Assert.Equal(0, list.Position, 1);
        list.Reload(1);

        // Reload(1) goes to the end: 100 rows of 100 less the view of 500.
        Assert.Equal(100 * 100 - 500, list.Position, 1);
    }

    [Fact]
    public void A_swipe_turns_a_page_and_a_vertical_one_scrolls_inside_it()
    {
        var log = new List<string>();
        var carousel = new Pages { CellSize = new(500, 500) };
        carousel.ActiveCellChanged += index => log.Add($"at {index}");
        carousel.CellVisibilityChanged += (cell, isVisible) => log.Add($"{cell.Index} {(isVisible ? "shown" : "hidden")}");
        var dots = new PageDots(carousel, () => new RectNode("Dot") { new PageDot() });
        Canvas(new RectNode("Carousel") { new Image(), carousel }.Sized(500, 500));
        _world.Scenes.Put(new RectNode("Dots") { dots });
        carousel.Setup(["a", "b", "c"]);
        Assert.Equal(3, dots.Dots.Count);

        Pull(-200, 0);
        Wait(30);
        // The upright pull must not turn the page, and the last sideways one finds no page after
        // the third. Neither adds to the log.
        Pull(0, -200);
        Wait(30);
        dots.Click(2);
        Wait(30);
        Pull(-200, 0);
        Wait(30);

        // The next page is shown before the active one changes, and the old page is hidden last,
        // when it has left the view.
        Assert.Equal(["0 shown", "1 shown", "at 1", "0 hidden", "2 shown", "at 2", "1 hidden"], log);
        Assert.Equal(2, carousel.ActiveCell);
    }

    [Fact]
    public void No_neighbour_looks_in_from_the_side_however_wide_the_window_becomes()
    {
        var carousel = new Pages { CellSize = new(1080, 500) };
        Canvas(new RectNode("Carousel") { new SpansWindow(), carousel }.Filling());
        carousel.Setup(["a", "b", "c"]);
        carousel.ScrollTo(1, atOnce: true);

        foreach (var width in new[] { 540, 960, 1707, 2276, 540 })
        {
            // No frame runs after this, so the layout must follow the new window size at once. A
            // height of 960 stands for 1920 units, hence the factor of 2. The last width repeats
            // the first to check the way back.
            _world.Screen.Size = new Vector2(width, 960);

            Assert.Equal(width * 2, carousel.Rect.Size.X, 0.01f);
            Assert.Equal([false, true, false], carousel.Cells.Select(static cell => cell.IsVisible));
            Assert.Equal(0, carousel.Cells[1].Rect.AnchoredPosition.X);
            // The neighbour begins exactly where the view ends, even where the view is wider than
            // the cell size of 1080.
            Assert.Equal(carousel.Rect.WorldBounds.Right, carousel.Cells[2].Rect.WorldBounds.Left, 0.001f);
        }
    }

    private RecyclingList ShowList(Numbers source)
    {
        var content = new RectNode("Content").AlongTop(0);
        var list = new RecyclingList { Source = source };
        // Must be set before the list enters the world, because Numbers.Show takes its views from
        // it.
        source.List = list;
        Show(new ScrollView(content), content, list);
        return list;
    }

    /// <summary>
    /// The other components are added before the node is put into the world, so they start together
    /// with the view.
    /// </summary>
    private ScrollView Show(ScrollView view, RectNode content, params Component[] others)
    {
        var node = new RectNode("List") { new Image(), new RectClip(), view, content };
        foreach (var component in others)
            node.Add(component);
        Canvas(node.Sized(500, 500));
        return view;
    }

    private void Canvas(RectNode element) =>
        _world.Scenes.Put(new RectNode("Canvas") { new Canvas(), new RayCaster(), element }.Sized(1080, 1920).Scaled(Screen.Unit));

    /// <summary>
    /// The distance is added after OnScreen, in the coordinates of the screen. A positive y pushes
    /// the content up and so scrolls on.
    /// </summary>
    private void Pull(float x, float y)
    {
        var middle = _hand.OnScreen(540, 1050);
        _hand.Drag(middle, middle + new Vector2(x, y));
    }

    private void Wait(int frames)
    {
        for (var i = 0; i < frames; i++)
            _world.Frame();
    }

    private sealed class Numbers(int count) : IListSource
    {
        public RecyclingList? List { get; set; }
        public int Count { get; set; } = count;
        public int Made { get; private set; }

        public int CountRows() => Count;

        public float SizeOf(int row) => 100;

        public ListRow Show(int row)
        {
            // The function runs only when no used view is free, so Made counts views created and
            // not rows shown.
            var view = List!.Take<Number>(() =>
            {
                Made++;
                return new RectNode("Row") { new Number() };
            });
            // Set on each call, since a reused view still carries the number of its former row.
            view.Value = row;
            return view;
        }
    }

    private sealed class Number : ListRow
    {
        public int Value { get; set; }
    }

    private sealed class Pages : Carousel<string, Page>;

    private sealed class Page : CarouselCell<string>
    {
        public override void Refresh(string data) => Node.Name = data;
    }
}
