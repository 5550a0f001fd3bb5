using System.Drawing;
using System.Numerics;

namespace Engine.Benchmarks;

/// <summary>A page of small coloured tiles to draw with.</summary>
internal sealed class TestPage : IDisposable
{
    public const int TileSize = 32;
    public const int Tiles = 32 * 32;

    private const int Columns = 32;

    public Texture Texture { get; } = new(Paint());

    public static RectangleF Region(int tile) => new(tile % Columns * TileSize, tile / Columns * TileSize, TileSize, TileSize);

    /// <summary>A tile as a sprite of this many drawing units.</summary>
    public Sprite Sprite(int tile, float size)
    {
        var sprite = new Sprite($"Tile {tile}", new Vector2(size), Vector2.Zero);
        sprite.Show(Texture, Region(tile));
        return sprite;
    }

    public void Dispose() => Texture.Dispose();

    private static Pixels Paint()
    {
        var pixels = new Pixels(Columns * TileSize, Columns * TileSize);
        for (var i = 0; i < pixels.Data.Length; i++)
            pixels.Data[i] = (byte)(i % 4 == 3 ? 255 : i / 128 * 37);
        return pixels;
    }
}
