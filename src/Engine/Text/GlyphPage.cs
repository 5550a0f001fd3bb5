namespace Engine;

/// <summary>A texture page that fills up with letters as they are first needed.</summary>
internal sealed class GlyphPage(World world)
{
    private const int Size = 1023;

    private readonly PagePacker _packer = new(Size, Size);
    private Texture? _texture;

    public Pixels Pixels { get; } = new(Size, Size, isWhite: true);

    /// <summary>None without a window.</summary>
    public Texture? Texture => _texture ??= world.Renderer == null ? null : new Texture(Pixels);

    public PixelArea? Reserve(int width, int height) =>
        _packer.Place(width, height) is var (x, y) ? new PixelArea(Pixels, x, y, width, height) : null;

    /// <summary>Brings a freshly painted area to the graphics card.</summary>
    public void Update(PixelArea area)
    {
        if (_texture == null)
            return;
        var part = new Pixels(area.Width, area.Height, isWhite: true);
        for (var y = 0; y < area.Height; y++)
            area.Row(y).CopyTo(part.Data.AsSpan(y * area.Width));
        _texture.Update(area.X, area.Y, part);
    }

    public void Release()
    {
        _texture?.Dispose();
        _texture = null;
    }
}
