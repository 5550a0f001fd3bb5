using SkiaSharp;

namespace Zorvel.Playtest;

/// <summary>Puts pictures of the game together, small enough for a page.</summary>
internal static class Album
{
    private const int Dots = 360 * 640;
    private const int WideInRow = 2;
    private const int Gap = 6;
    private const int Quality = 80;
    private const int FilmQuality = 55;

    /// <summary>Side by side, as a JPEG; those of a wide window in pairs.</summary>
    public static void SaveStrip(string file, IEnumerable<string> pictures)
    {
        var shots = pictures.Select(Small).ToList();
        var (width, height) = (shots[0].Width + Gap, shots[0].Height + Gap);
        var rows = shots.Chunk(width > height ? WideInRow : shots.Count).ToList();
        using var strip = SKSurface.Create(new SKImageInfo(rows[0].Length * width - Gap, rows.Count * height - Gap));
        strip.Canvas.Clear(SKColors.White);
        foreach (var (row, shown) in rows.Index())
        {
            foreach (var (place, shot) in shown.Index())
                strip.Canvas.DrawImage(SKImage.FromBitmap(shot), place * width, row * height, SKSamplingOptions.Default);
        }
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
        var scale = MathF.Sqrt((float)Dots / (large.Width * large.Height));
        return large.Resize(new SKSizeI((int)MathF.Round(large.Width * scale), (int)MathF.Round(large.Height * scale)), new SKSamplingOptions(SKCubicResampler.Mitchell));
    }
}
