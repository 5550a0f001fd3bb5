using System.Diagnostics;
using System.Numerics;
using SkiaSharp;

namespace Engine.Tests.Graphics;

public class PictureTests
{
    [Fact]
    public void A_picture_shows_orders_groups_clips_masks_and_materials()
    {
        var file = Path.Combine(Path.GetTempPath(), $"{Guid.NewGuid()}.png");
        DrawOnVirtualScreen(file);
        using var picture = SKBitmap.Decode(file);
        File.Delete(file);

        var colors = Enumerable.Range(0, 13).Select(number => ColorAt(picture, TestPicture.Spot(number)));

        const string green = "#ff00ff00";
        Assert.Equal([green, green, green, green, green, green, green, green, "#ffffffff", "#ffffff00", green, "#ff007f80", "#ff2b1b33"], colors);
    }

    private static string ColorAt(SKBitmap picture, Vector2 place)
    {
        // The picture shows half a pixel for a drawing unit; height 0 lies on row 1050.
        var pixel = new Vector2(540 + place.X * 100, 1050 - place.Y * 100) / 2;
        return picture.GetPixel((int)pixel.X, (int)pixel.Y).ToString();
    }

    private static void DrawOnVirtualScreen(string file)
    {
        using var screen = new VirtualScreen(TestPicture.Width, TestPicture.Height);
        var start = Companion.Of("dotnet", typeof(TestPicture).Assembly.Location, file);
        start.Environment["DISPLAY"] = screen.Display;
        using var program = Process.Start(start)!;
        program.WaitForExit();
        Assert.Equal(0, program.ExitCode);
    }
}
