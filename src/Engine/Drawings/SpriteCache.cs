using System.IO.Compression;
using System.Security.Cryptography;

namespace Engine;

/// <summary>Keeps the painted sprites of each drawing in a folder, so that the next start need not paint them again.</summary>
internal sealed class SpriteCache(string folder)
{
    /// <summary>Raise it when the same drawing comes out differently.</summary>
    private const byte PaintVersion = 2;

    /// <summary>Fills the pictures; false when the folder doesn't hold them.</summary>
    public bool TryRead(string drawing, byte[] svg, float scale, IReadOnlyList<PixelArea> pictures)
    {
        try
        {
            using var file = File.OpenRead(PathOf(drawing, svg, scale));
            using var data = new ZLibStream(file, CompressionMode.Decompress);
            foreach (var picture in pictures)
            {
                for (var y = 0; y < picture.Height; y++)
                    data.ReadExactly(picture.Row(y));
            }
            return true;
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>Replaces what was kept of an older version of the drawing. A full or locked disk only costs time at the next start.</summary>
    public void Write(string drawing, byte[] svg, float scale, IReadOnlyList<PixelArea> pictures)
    {
        try
        {
            Directory.CreateDirectory(folder);
            var path = PathOf(drawing, svg, scale);
            var draft = Path.Combine(folder, Path.GetRandomFileName());
            using (var data = new ZLibStream(File.Create(draft), CompressionLevel.Fastest))
            {
                foreach (var picture in pictures)
                {
                    for (var y = 0; y < picture.Height; y++)
                        data.Write(picture.Row(y));
                }
            }
            foreach (var old in Directory.GetFiles(folder, $"{Label(drawing, scale)}-*"))
                File.Delete(old);
            File.Move(draft, path, true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
        }
    }

    private string PathOf(string drawing, byte[] svg, float scale)
    {
        var hash = SHA256.HashData([PaintVersion, .. svg]);
        return Path.Combine(folder, $"{Label(drawing, scale)}-{Convert.ToHexString(hash.AsSpan(0, 8))}");
    }

    private static string Label(string drawing, float scale) => FormattableString.Invariant($"{drawing.Replace('/', '.')}@{scale}");
}
