using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Whether there is a screen to open a window on. The window library would crash without one.</summary>
internal static partial class Display
{
    /// <summary>What is missing, as a sentence for the player; none if all is there.</summary>
    public static string? Missing()
    {
        if (!OperatingSystem.IsLinux())
            return null;
        var name = Environment.GetEnvironmentVariable("DISPLAY");
        if (string.IsNullOrEmpty(name))
            return "There is no screen to open a window on: DISPLAY is not set.";
        try
        {
            var display = XOpenDisplay(null);
            if (display == 0)
                return $"The screen {name} cannot be reached.";
            XCloseDisplay(display);
            return null;
        }
        catch (DllNotFoundException)
        {
            return "The library libX11 is missing; install libx11-6.";
        }
    }

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string? name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);
}
