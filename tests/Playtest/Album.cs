using SkiaSharp;

namespace Zorvel.Playtest;

/// <summary>Puts pictures of the game together, small enough for a page.</summary>
internal static class Album
{
    private const int Width = 360;
    private const int Gap = 6;
    private const int Quality = 80;
    private const int FilmQuality = 55;

    /// <summary>Side by side, as a JPEG.</summary>
    public static void SaveStrip(string file, IEnumerable<string> pictures)
    {
        var shots = pictures.Select(Small).ToList();
        using var strip = SKSurface.Create(new SKImageInfo(shots.Count * (Width + Gap) - Gap, shots[0].Height));
        strip.Canvas.Clear(SKColors.White);
        foreach (var (place, shot) in shots.Index())
            strip.Canvas.DrawImage(SKImage.FromBitmap(shot), place * (Width + Gap), 0, SKSamplingOptions.Default);
        File.WriteAllBytes(file, strip.Snapshot().Encode(SKEncodedImageFormat.Jpeg, Quality).Span);
    }

    /// <summary>One after the other, as a WebP that moves. Each is read before the next is asked for.</summary>
    public static void SaveFilm(string file, IEnumerable<string> pictures, TimeSpan each)
    {
        var shots = pictures.Select(Small).ToList();
        var film = SKWebpEncoder.EncodeAnimated([.. shots.Select(shot => new SKWebpEncoderFrame(shot, each))], new(SKWebpEncoderCompression.Lossy, FilmQuality));
        File.WriteAllBytes(file, (film ?? throw new ScriptException("the film could not be made.")).Span);
        shots.ForEach(static shot => shot.Dispose());
    }

    private static SKBitmap Small(string picture)
    {
        using var large = SKBitmap.Decode(picture) ?? throw new ScriptException($"there is no picture {picture}.");
        return large.Resize(new SKSizeI(Width, large.Height * Width / large.Width), new SKSamplingOptions(SKCubicResampler.Mitchell));
    }
}
