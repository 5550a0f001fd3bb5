using Raylib_cs;

namespace Engine;

/// <summary>A copy of the picture as it was before a fading group came into it; laid over the group, it takes the group back.</summary>
internal sealed unsafe class Backdrop : IDisposable
{
    private const uint Plane = 0x0DE1;

    private readonly delegate* unmanaged<uint, int, int, int, int, int, int, int, void> _copy =
        (delegate* unmanaged<uint, int, int, int, int, int, int, int, void>)GraphicsLibrary.Find("glCopyTexSubImage2D");

    private int _left;
    private int _bottom;
    private int _width;
    private int _height;
    private Texture? _texture;

    /// <summary>The part of the world that the picture shows; of negative height if it is drawn upside down.</summary>
    public Bounds View { get; private set; }

    /// <summary>Its first row is the lowest one of what it was copied from. Made when a group fades for the first time.</summary>
    public Texture Texture
    {
        get
        {
            if (_texture is { } texture && texture.Width == _width && texture.Height == _height)
                return texture;
            _texture?.Dispose();
            return _texture = new Texture(new Pixels(_width, _height));
        }
    }

    /// <summary>Tells where in the window or on the canvas the picture stands, in pixels.</summary>
    public void Place(int left, int bottom, int width, int height, Bounds view) =>
        (_left, _bottom, _width, _height, View) = (left, bottom, width, height, view);

    public void Take()
    {
        Rlgl.EnableTexture(Texture.Id);
        _copy(Plane, 0, 0, 0, _left, _bottom, _width, _height);
    }

    public void Dispose() => _texture?.Dispose();
}
