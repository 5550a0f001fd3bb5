/*
 * Checks where the last child of a grid lands after one frame of layout.
 */
using Zorvel.Ui.Rewards;

namespace Zorvel.Tests.Ui;

public sealed class GridLayoutTests
{
    /// <summary>Cells of 100 in three columns of a group that is 300 wide.</summary>
    [Theory]
    [InlineData(6, 250)]
    [InlineData(7, 150)]
    [InlineData(8, 200)]
    [InlineData(2, 200)]
    public void The_last_line_is_centred_by_itself(int count, float lastMiddle)
    {
        using var world = new World();
        var grid = new RectNode { new GridLayout { Limit = GridLimit.Columns, LimitCount = 3, ChildAlignment = Anchor.Middle } }.Sized(300, 300);
        for (var i = 0; i < count; i++)
            grid.Add(new RectNode().Sized(100, 100));
        world.Scenes.Put(grid);
        world.Frame();

        var last = (RectNode)grid.Children[^1];

        // Adding 150, half the group's width, turns a position counted from its middle into one
        // from its left edge. With 8 children the last two cells span 50 to 250, so the last
        // middle is 200.
        Assert.Equal(lastMiddle, last.LocalPosition.X + 150, 0.01f);
    }
}
