/*
 * Checks how column, row and grid groups place their members and how fitters size a rectangle to
 * its content. Each test builds its own World, puts a tree of RectNodes into it and compares sizes
 * and offsets. Most of them read the result straight after the change, because layout has to be
 * done inside the call that caused it; others run a frame first.
 */
using System.Numerics;

namespace Engine.Tests.Ui;

public class LayoutTests
{
    [Fact]
    public void A_page_has_its_sizes_in_the_call_that_shows_it()
    {
        using var world = new World();
        var column = new RectNode("Column")
        {
            new ColumnGroup { Spacing = 10, Padding = new Edges(5, 20, 5, 30) },
            new ContentFitter { Height = true },
            Box(100, 40),
            new RectNode("Row") { new RowGroup { Spacing = 4 }, new ContentFitter { Width = true, Height = true }, Box(30, 60), Box(50, 20) },
        };
        var page = world.Scenes.Put(new RectNode("Page") { column }.Asleep());

        page.SetActive(true);

        // Top padding 20, the box 40, spacing 10, the row 60 and bottom padding 30 give 160. No
        // frame has run, so the numbers must come from SetActive itself.
        Assert.Equal(20 + 40 + 10 + 60 + 30, column.Size.Y);
        var row = (RectNode)column.Children[1];
        // Members 30 and 50 wide with 4 between them give 84, and the taller one gives 60. The row
        // starts 20 + 40 + 10 = 70 below the top of the column.
        Assert.Equal(new Vector2(84, 60), row.Size);
        Assert.Equal(-70, row.OffsetMax.Y);
    }

    [Fact]
    public void A_failing_listener_spoils_no_other_layout()
    {
        using var world = new World();
        var broken = world.Scenes.Put(new RectNode { new ColumnGroup { ControlsWidth = true }, new RectNode { new Thrower() } });
        var column = world.Scenes.Put(new RectNode { new ColumnGroup(), new ContentFitter { Height = true }, Box(10, 20) });

        // The broken tree is resized before the other one grows, and both share one frame. The
        // second column must still reach 20 + 30 = 50.
        broken.Size = new Vector2(500, 100);
        column.Add(Box(10, 30));
        world.Frame();

        Assert.Equal(50, column.Size.Y);
    }

    [Fact]
    public void A_gap_closes_at_once_when_a_member_is_destroyed_or_switched_off()
    {
        using var world = new World();
        var boxes = new[] { Box(10, 10), Box(10, 20), Box(10, 30) };
        var column = world.Scenes.Put(new RectNode { new ColumnGroup(), new ContentFitter { Height = true }, boxes[0], boxes[1], boxes[2] });
        Assert.Equal(60, column.Size.Y);

        // Losing the first box takes 10 from 60, and switching off the second takes another 20.
        // When the second returns, the third moves down again by its height of 20.
        boxes[0].Destroy();
        Assert.Equal(50, column.Size.Y);
        boxes[1].SetActive(false);
        Assert.Equal(30, column.Size.Y);
        world.Frame();
        boxes[1].SetActive(true);

        Assert.Equal(50, column.Size.Y);
        Assert.Equal(-20, boxes[2].OffsetMax.Y);
    }

    [Fact]
    public void Controlled_members_share_the_room_and_shrink_when_it_is_short()
    {
        using var world = new World();
        var icon = new RectNode { new LayoutElement { Width = 40 } };
        var text = new RectNode { new LayoutElement { Width = 60, Grow = 1 } };
        var row = world.Scenes.Put(new RectNode { new RowGroup { ControlsWidth = true, ControlsHeight = true }, icon, text }.Sized(300, 50));

        // The wishes add up to 100 of 300. The 200 left over go to the text, which alone has Grow,
        // so it gets 60 + 200. With 50 to share, both shrink to half their wish.
        Assert.Equal(new Vector2(40, 50), icon.Size);
        Assert.Equal(new Vector2(260, 50), text.Size);
        row.Size = new Vector2(50, 50);
        Assert.Equal(20, icon.Size.X);
        Assert.Equal(30, text.Size.X);
    }

    /// <summary>
    /// Without a limit, two cells need 210 and three need 320, so a width of 250 wraps after two. A
    /// limit of three columns holds even though it passes that width.
    /// </summary>
    [Theory]
    [InlineData(GridLimit.None, false, "0,0 110,0 0,60 110,60 0,120")]
    [InlineData(GridLimit.Columns, false, "0,0 110,0 220,0 0,60 110,60")]
    [InlineData(GridLimit.Rows, true, "0,0 0,60 0,120 110,0 110,60")]
    public void A_grid_fills_its_cells(GridLimit limit, bool columnsFirst, string corners)
    {
        using var world = new World();
        var grid = new RectNode { new GridGroup { CellSize = new(100, 50), Spacing = new(10, 10), Limit = limit, LimitCount = 3, FillsColumnsFirst = columnsFirst } };
        for (var i = 0; i < 5; i++)
            grid.Add(Box(1, 1));
        world.Scenes.Put(grid.Sized(250, 400));

        world.Frame();

        // Subtracting from 0 makes downward positive and prints a plain 0, where a minus sign
        // before a zero float would print "-0".
        Assert.Equal(corners, string.Join(' ', grid.Children.Cast<RectNode>().Select(child => $"{child.OffsetMin.X},{0 - child.OffsetMax.Y}")));
    }

    private static RectNode Box(float width, float height) => new RectNode("Box").Sized(width, height);

    private sealed class Thrower : UiComponent, IResized
    {
        public void OnResized()
        {
            // Throws only once the node is live, so a resize during building does no harm.
            if (Node.IsLive)
                throw new InvalidOperationException("always");
        }
    }
}
