/*
 * Draws an SVG with a red left half and a blue right half, lets IconFile.Write make an icon of it
 * and reads the bytes by hand, so that the check rests on the ICO layout. The temporary folder
 * belongs to one test, and Dispose removes it.
 */
using Engine.Baking;
using SkiaSharp;

namespace Engine.Tests.Drawings;

public sealed class IconFileTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("icon-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void An_icon_shows_the_whole_drawing_in_each_size_that_it_lists()
    {
        var (drawing, icon) = (Path.Combine(_folder, "flag.svg"), Path.Combine(_folder, "flag.ico"));
        File.WriteAllText(drawing, """
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40" width="40" height="40"><path fill="#FF0000" d="M0 0h20v40H0z"/><path fill="#0000FF" d="M20 0h20v40H20z"/></svg>
            """);

        IconFile.Write(icon, drawing);

        var bytes = File.ReadAllBytes(icon);
        // The count is the short at byte 4, and entries of 16 bytes follow the 6-byte header, so
        // entry 2 starts at byte 38.
        var sides = Enumerable.Range(0, BitConverter.ToInt16(bytes, 4)).Select(index => bytes.AsSpan(6 + index * 16, 16).ToArray()).Select(entry =>
        {
            using var picture = SKBitmap.Decode(bytes.AsSpan(BitConverter.ToInt32(entry, 12), BitConverter.ToInt32(entry, 8)));
            // A side of 256 is stored as 0, which the cast to byte gives too.
            Assert.Equal(((byte)picture.Width, (byte)picture.Height), (entry[0], entry[1]));
            Assert.Equal((SKColors.Red, SKColors.Blue), (picture.GetPixel(0, 0), picture.GetPixel(picture.Width - 1, picture.Height - 1)));
            return picture.Width;
        });
        Assert.Equal([16, 24, 32, 48, 64, 256], sides);
    }
}
