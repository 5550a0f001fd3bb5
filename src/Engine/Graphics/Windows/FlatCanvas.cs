using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>
/// Where a driver without a graphics card draws each picture before the window gets it. Such a driver is quickest where there is no room for
/// depth and masks, which every window has. The picture lies upside down, as the window keeps its own, so that it is merely copied.
/// </summary>
internal sealed unsafe partial class FlatCanvas : IDisposable
{
    private const uint Target = 0x8CA9;
    private const int Colors = 0x4000;

    private readonly delegate* unmanaged<void> _flush = (delegate* unmanaged<void>)GraphicsLibrary.Find("glFlush");
    private readonly delegate* unmanaged<void> _finish = (delegate* unmanaged<void>)GraphicsLibrary.Find("glFinish");
    private readonly uint _flat = Rlgl.LoadFramebuffer();
    private readonly uint _masked = Rlgl.LoadFramebuffer();
    private Texture? _picture;
    private Texture? _marks;

    /// <summary>What is drawn from now on lands here.</summary>
    public void Begin(Vector2 size)
    {
        var (width, height) = ((int)size.X, (int)size.Y);
        if (_picture == null || (_picture.Width, _picture.Height) != (width, height))
            Resize(width, height);
        Rlgl.EnableFramebuffer(_flat);
    }

    /// <summary>
    /// The driver draws square by square, and slowly wherever anything is turned. So it draws the ground, which is not, before it learns of
    /// the rest.
    /// </summary>
    /// <param name="hasMasks">The rest needs room for them.</param>
    public void FinishGround(bool hasMasks)
    {
        _flush();
        if (!hasMasks)
            return;
        if (_marks == null)
            Attach(_masked, _marks = Texture.ForMarks(_picture!.Width, _picture.Height), FramebufferAttachType.Depth, FramebufferAttachType.Stencil);
        Rlgl.EnableFramebuffer(_masked);
    }

    /// <summary>
    /// Waits until all is drawn. The window may have changed meanwhile: whatever the system is asked, it first tells the window library of that.
    /// </summary>
    public void Finish()
    {
        _finish();
        Raylib.GetWindowPosition();
    }

    /// <summary>Brings the picture to the window, stretched if that has another size by now.</summary>
    /// <returns>False if nothing has been drawn yet.</returns>
    public bool Show(Vector2 size)
    {
        if (_picture == null)
            return false;
        Rlgl.EnableFramebuffer(_flat);
        Rlgl.BindFramebuffer(Target, 0);
        Copy(0, 0, _picture.Width, _picture.Height, 0, (int)size.Y, (int)size.X, 0, Colors);
        Rlgl.DisableFramebuffer();
        return true;
    }

    public void Dispose()
    {
        _picture?.Dispose();
        _marks?.Dispose();
        Rlgl.UnloadFramebuffer(_flat);
        Rlgl.UnloadFramebuffer(_masked);
    }

    private void Resize(int width, int height)
    {
        _picture?.Dispose();
        _marks?.Dispose();
        _marks = null;
        _picture = new Texture(width, height);
        Attach(_flat, _picture, FramebufferAttachType.ColorChannel0);
        Attach(_masked, _picture, FramebufferAttachType.ColorChannel0);
    }

    private static void Attach(uint buffer, Texture texture, params ReadOnlySpan<FramebufferAttachType> places)
    {
        foreach (var place in places)
            Rlgl.FramebufferAttach(buffer, texture.Id, place, FramebufferAttachTextureType.Texture2D, 0);
    }

    /// <summary>The library's own wrapper lacks the arguments.</summary>
    [LibraryImport("raylib", EntryPoint = "rlBlitFramebuffer")]
    private static partial void Copy(int left, int bottom, int right, int top, int toLeft, int toBottom, int toRight, int toTop, int what);
}
