/*
 * Checks that windows of three different shapes show the same stretch of the world, and that a
 * place turned into screen coordinates and back stays where it was.
 */
using System.Numerics;

namespace Engine.Tests.Graphics;

public class CameraTests
{
    [Theory]
    [InlineData(540, 960)]
    [InlineData(1600, 900)]
    [InlineData(600, 1600)]
    public void Every_window_shows_the_same_part_of_the_world(int width, int height)
    {
        using var world = new World(new WorldOptions { ScreenSize = new Vector2(width, height) });
        var camera = new CameraView();
        world.Scenes.Put(new Node("Rig") { new Node("Camera") { camera } }.At(7, 0));

        // The camera stands at x = 7 and shows 5.4 units to either side: 7 - 5.4 = 1.6.
        Assert.Equal(1.6f, camera.Left, 5);
        Assert.Equal(12.4f, camera.Right, 5);
        Assert.Equal(870f / 1920, camera.WorldToViewport(Vector2.Zero).Y, 5);
        var place = new Vector2(3, 4);
        Assert.True(Vector2.Distance(place, camera.ScreenToWorld(camera.WorldToScreen(place))) < 1e-4f);
        Assert.True(world.Screen.Picture.Contains(camera.WorldToScreen(place)));
    }
}
