using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Asks the graphics driver for what the window library leaves out.</summary>
internal static class GraphicsLibrary
{
    private const uint Renderer = 0x1F01;

    private static readonly nint Library = NativeLibrary.Load(
        OperatingSystem.IsWindows() ? "opengl32.dll"
        : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL"
        : "libGL.so.1");

    /// <summary>The driver has no graphics card, so the processors draw.</summary>
    public static bool DrawsByProcessor => About(Renderer).StartsWith("llvmpipe", StringComparison.Ordinal);

    public static nint Find(string function) => NativeLibrary.GetExport(Library, function);

    /// <summary>What the driver tells about itself.</summary>
    public static unsafe string About(uint what) => Marshal.PtrToStringAnsi(((delegate* unmanaged<uint, nint>)Find("glGetString"))(what)) ?? "";
}
