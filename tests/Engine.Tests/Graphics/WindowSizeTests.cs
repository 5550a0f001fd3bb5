/*
 * Checks how large the first window is on screens of several shapes, and how much room the world's
 * screen reports beside the picture.
 */
using System.Numerics;

namespace Engine.Tests.Graphics;

public class WindowSizeTests
{
    /// <summary>
    /// Most heights agree with 86% of the screen's, cut to whole pixels: 768 gives 660. Narrow
    /// screens bound the width instead, and the last row shows a window higher than its screen.
    /// </summary>
    [Theory]
    [InlineData(1366, 768, 1174, 660)]
    [InlineData(1920, 1080, 1651, 928)]
    [InlineData(2560, 1080, 1651, 928)]
    [InlineData(1280, 1024, 1280, 880)]
    [InlineData(1080, 1920, 1080, 1651)]
    [InlineData(600, 1600, 600, 1066)]
    [InlineData(200, 150, 200, 320)]
    public void The_first_window_takes_the_room_that_a_screen_has(int screenWidth, int screenHeight, int width, int height) =>
        Assert.Equal(new Vector2(width, height), Window.FirstSize(new Vector2(screenWidth, screenHeight)));

    /// <summary>Whatever goes on beside the picture must not begin to for a rest of a calculation.</summary>
    [Fact]
    public void An_upright_window_shows_nothing_beside_the_picture_and_a_wide_one_what_it_has_room_for()
    {
        using var world = new World(new WorldOptions());
        for (var width = Window.LeastWidth; width < 1500; width++)
        {
            world.Screen.Size = new Vector2(width, 2 * width);
            // Exactly 0, without a tolerance, at each width tried.
            Assert.Equal(0, world.Screen.Beside);
        }

        world.Screen.Size = new Vector2(1920, 1080);
        // Beside is in units, so it is turned into pixels before it is compared with the left
        // margin.
        Assert.Equal(world.Screen.Picture.Left, world.Screen.Beside * world.Screen.PixelsPerUnit, 0.001f);
    }
}
