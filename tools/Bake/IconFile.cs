using SkiaSharp;
using Svg.Skia;

namespace Engine.Baking;

/// <summary>A drawing as the icon of a Windows program.</summary>
internal static class IconFile
{
    private const int Largest = 256;
    private const int EntrySize = 16;

    private static readonly int[] Sides = [16, 24, 32, 48, 64, Largest];

    public static void Write(string path, string drawing)
    {
        using var large = Paint(drawing);
        var images = Array.ConvertAll(Sides, side => Shrink(large, side));
        // A build may be stopped at any time.
        var draft = $"{path}.{Path.GetRandomFileName()}";
        using (var file = new BinaryWriter(File.Create(draft)))
            Write(file, images);
        File.Move(draft, path, overwrite: true);
    }

    private static void Write(BinaryWriter file, byte[][] images)
    {
        file.Write([0, 0, 1, 0, (byte)images.Length, 0]);
        var start = (int)file.BaseStream.Position + images.Length * EntrySize;
        foreach (var (side, image) in Sides.Zip(images))
        {
            // The largest side is written as 0; one plane and 32 bits follow.
            file.Write([(byte)side, (byte)side, 0, 0, 1, 0, 32, 0]);
            file.Write(image.Length);
            file.Write(start);
            start += image.Length;
        }
        Array.ForEach(images, file.Write);
    }

    private static SKBitmap Paint(string drawing)
    {
        using var svg = new SKSvg();
        var picture = svg.Load(drawing) ?? throw new FormatException("It cannot be read as SVG.");
        var painted = new SKBitmap(Largest, Largest);
        using var canvas = new SKCanvas(painted);
        canvas.Scale(Largest / picture.CullRect.Width, Largest / picture.CullRect.Height);
        canvas.DrawPicture(picture);
        return painted;
    }

    /// <summary>Painted this small, the outlines would pale.</summary>
    private static byte[] Shrink(SKBitmap large, int side)
    {
        using var small = large.Resize(new SKImageInfo(side, side), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest));
        using var png = small.Encode(SKEncodedImageFormat.Png, quality: 100);
        return png.ToArray();
    }
}
