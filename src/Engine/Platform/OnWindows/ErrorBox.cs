using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Tells a player on Windows why the game can't even open its window.</summary>
internal static partial class ErrorBox
{
    private const uint ErrorIcon = 0x10;

    /// <summary>Until the player has closed it; Windows gives it a title in his language.</summary>
    public static void Show(string text)
    {
        if (OperatingSystem.IsWindows())
            MessageBoxW(0, text, null, ErrorIcon);
    }

    [LibraryImport("user32.dll", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBoxW(nint owner, string text, string? title, uint kind);
}
