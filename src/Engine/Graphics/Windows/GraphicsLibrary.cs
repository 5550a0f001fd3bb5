using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Finds functions of the graphics driver that the window library leaves out.</summary>
internal static class GraphicsLibrary
{
    private static readonly nint Library = NativeLibrary.Load(
        OperatingSystem.IsWindows() ? "opengl32.dll"
        : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL"
        : "libGL.so.1");

    public static nint Find(string function) => NativeLibrary.GetExport(Library, function);
}
