using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The memory of the libraries that paint and draw.</summary>
internal static unsafe class NativeHeap
{
    /// <summary>Linux's usual C library keeps what was freed, such as the textures of a whole world, until it is told. Others lack the call.</summary>
    public static void Trim()
    {
        if (NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out var trim))
            ((delegate* unmanaged<nuint, int>)trim)(0);
    }
}
