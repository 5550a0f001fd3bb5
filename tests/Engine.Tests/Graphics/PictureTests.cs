/*
 * Compares drawn pictures with what the rules of drawing demand. Drawing happens in another
 * process: RunOnVirtualScreen starts the test assembly as a program on a virtual screen, with the
 * order as its arguments, and the program leaves PNG files behind. The tests then decode these and
 * look at single spots, at the set of colours or at the differences between pictures.
 */
using System.Diagnostics;
using System.Numerics;
using SkiaSharp;

namespace Engine.Tests.Graphics;

public class PictureTests
{
    [Fact]
    public void A_picture_shows_orders_groups_clips_masks_and_materials()
    {
        using var picture = DrawOnVirtualScreen();

        // The numbers follow the order in which TestPicture yields its spots, so a spot added
        // there shifts the colours expected below.
        var colors = Enumerable.Range(0, 13).Select(number => ColorAt(picture, TestPicture.Spot(number)));

        const string green = "#ff00ff00";
        Assert.Equal([green, green, green, green, green, green, green, green, green, "#ffffffff", "#ffffff00", "#ff007f80", "#ff2b1b33"], colors);
    }

    [Fact]
    public void The_last_picture_fills_a_window_that_has_grown()
    {
        using var picture = DrawOnVirtualScreen("resized");

        Assert.Equal(new SKColor(0, 255, 0), Assert.Single(picture.Pixels.Distinct()));
    }

    [Fact]
    public void A_picture_is_the_same_however_its_textures_are_chosen_and_without_what_nobody_sees()
    {
        var folder = Directory.CreateTempSubdirectory("pages-").FullName;
        RunOnVirtualScreen("pages", folder);
        // ToList decodes the pictures at once, before their folder is deleted.
        var pictures = ManyPages.Ways.Select(way => SKBitmap.Decode(Path.Combine(folder, $"{way}.png")).Pixels).ToList();
        Directory.Delete(folder, recursive: true);

        // Without this, pictures that are all blank would pass as equal.
        Assert.True(pictures[0].Distinct().Count() > 1000, "The picture is empty.");
        // A dot on the very edge of a quad may fall to either side.
        Assert.All(pictures, picture => Assert.InRange(picture.Zip(pictures[0], Difference).Count(static steps => steps > 3), 0, 20));
    }

    /// <summary>
    /// The largest difference among red, green and blue; alpha does not count.
    /// </summary>
    private static int Difference(SKColor one, SKColor other) =>
        Math.Max(Math.Abs(one.Red - other.Red), Math.Max(Math.Abs(one.Green - other.Green), Math.Abs(one.Blue - other.Blue)));

    private static string ColorAt(SKBitmap picture, Vector2 place)
    {
        // The picture shows half a pixel for a drawing unit; height 0 lies on row 1050.
        var pixel = new Vector2(540 + place.X * 100, 1050 - place.Y * 100) / 2;
        // Spot 0 at (-4.5, 0) gives (540 - 450, 1050) / 2, which is pixel (45, 525).
        return picture.GetPixel((int)pixel.X, (int)pixel.Y).ToString();
    }

    private static SKBitmap DrawOnVirtualScreen(params string[] order)
    {
        var file = Path.Combine(Path.GetTempPath(), $"{Guid.NewGuid()}.png");
        // The file name comes last, so without other words it is order[0] itself.
        RunOnVirtualScreen([.. order, file]);
        var picture = SKBitmap.Decode(file);
        File.Delete(file);
        return picture;
    }

    private static void RunOnVirtualScreen(params string[] order)
    {
        using var screen = new VirtualScreen(TestPicture.Width, TestPicture.Height);
        var start = Companion.Of("dotnet", [typeof(TestPicture).Assembly.Location, .. order]);
        start.Environment["DISPLAY"] = screen.Display;
        // Other drivers show a new size themselves.
        if (order[0] == "resized")
            start.Environment["GALLIUM_DRIVER"] = "llvmpipe";
        using var program = Process.Start(start)!;
        program.WaitForExit();
        // A failed program is reported here, before anyone looks for its picture.
        Assert.Equal(0, program.ExitCode);
    }
}
