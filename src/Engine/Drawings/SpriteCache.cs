using System.IO.Compression;

namespace Engine;

/// <summary>Keeps the painted sprites of each drawing, so that the next start need not paint them again.</summary>
/// <param name="hashOf">Of what a drawing was made from.</param>
internal sealed class SpriteCache(CacheFolder folder, Func<string, byte[]> hashOf)
{
    /// <summary>Raise it when the same drawing comes out differently.</summary>
    private const byte PaintVersion = 3;

    /// <summary>Fills the pictures; false when the folder doesn't hold them.</summary>
    /// <param name="name">Tells apart what is kept of one drawing.</param>
    public bool TryRead(string drawing, string name, float scale, IReadOnlyList<PixelArea> pictures)
    {
        if (folder.Read(NameOf(name, scale), [PaintVersion, .. hashOf(drawing)]) is not { } kept)
            return false;
        using var data = new ZLibStream(new MemoryStream(kept.Array!, kept.Offset, kept.Count), CompressionMode.Decompress);
        foreach (var picture in pictures)
        {
            for (var y = 0; y < picture.Height; y++)
            {
                var row = picture.Row(y);
                if (data.ReadAtLeast(row, row.Length, throwOnEndOfStream: false) < row.Length)
                    return false;
            }
        }
        return true;
    }

    public void Write(string drawing, string name, float scale, IReadOnlyList<PixelArea> pictures)
    {
        var packed = new MemoryStream();
        using (var data = new ZLibStream(packed, CompressionLevel.Fastest, leaveOpen: true))
        {
            foreach (var picture in pictures)
            {
                for (var y = 0; y < picture.Height; y++)
                    data.Write(picture.Row(y));
            }
        }
        folder.Write(NameOf(name, scale), [PaintVersion, .. hashOf(drawing)], packed.GetBuffer().AsSpan(0, (int)packed.Length));
    }

    private static string NameOf(string name, float scale) => FormattableString.Invariant($"{name.Replace('/', '.')}@{scale}");
}
