/*
 * Paints sprites with SkiaSharp, so that tests can measure how much ink a drawing has and how far
 * two results differ. Draw finds each sprite's page and region in a sheet and paints over what
 * earlier calls left; InkPart and DifferenceFrom read the bytes that have gathered.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine.Tests.Drawings;

/// <summary>Puts sprites from their pages onto one picture, as the graphics card does.</summary>
internal sealed class PictureBoard(Drawing drawing, float scale)
{
    /// <summary>
    /// Rounded up, so that a broken pixel at the edge still has room: 10.2 units at scale 2 give 21
    /// pixels.
    /// </summary>
    private readonly Pixels _picture = new((int)MathF.Ceiling(drawing.Size.X * scale), (int)MathF.Ceiling(drawing.Size.Y * scale));

    /// <summary>
    /// Every fourth byte is alpha, so 0 means empty and 1 wholly opaque.
    /// </summary>
    public double InkPart => _picture.Data.Where((_, i) => i % 4 == 3).Average(alpha => alpha / 255.0);

    public PictureBoard Draw(PaintedSheet sheet, IEnumerable<(Sprite Sprite, Vector2 Corner)> sprites)
    {
        var places = sheet.Places.ToDictionary(place => place.Sprite);
        new PixelArea(_picture, 0, 0, _picture.Width, _picture.Height).Draw(canvas =>
        {
            canvas.Scale(scale);
            foreach (var (sprite, corner) in sprites)
            {
                using var page = Image(sheet.Pages[places[sprite].Page]);
                var region = places[sprite].Region;
                var target = SKRect.Create(corner.X - drawing.Corner.X, corner.Y - drawing.Corner.Y, sprite.Size.X, sprite.Size.Y);
                canvas.DrawImage(page, SKRect.Create(region.X, region.Y, region.Width, region.Height), target, new SKSamplingOptions(SKFilterMode.Linear));
            }
        });
        return this;
    }

    /// <summary>
    /// Zip stops at the shorter picture, so both boards need the same size.
    /// </summary>
    public double DifferenceFrom(PictureBoard other) =>
        _picture.Data.Zip(other._picture.Data, (one, two) => Math.Abs(one - two) / 255.0).Average();

    private static SKImage Image(Pixels pixels) =>
        SKImage.FromPixelCopy(new SKImageInfo(pixels.Width, pixels.Height, SKColorType.Bgra8888, SKAlphaType.Premul), pixels.Data);
}
