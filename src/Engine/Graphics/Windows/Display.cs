using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Tells whether there is a screen to open a window on, since the window library would crash without one.
/// Held until the window is open: a virtual screen starts anew when its last visitor leaves, and would refuse the next.
/// </summary>
internal sealed partial class Display : IDisposable
{
    private readonly nint _connection;

    /// <exception cref="WindowException">Something is missing.</exception>
    public Display()
    {
        if (!OperatingSystem.IsLinux())
            return;
        var name = Environment.GetEnvironmentVariable("DISPLAY");
        if (string.IsNullOrEmpty(name))
            throw new WindowException("There is no screen to open a window on: DISPLAY is not set.");
        try
        {
            _connection = XOpenDisplay(null);
        }
        catch (DllNotFoundException)
        {
            throw new WindowException("The library libX11 is missing; install libx11-6.");
        }
        if (_connection == 0)
            throw new WindowException($"The screen {name} cannot be reached.");
    }

    /// <summary>The window library's connection may break at any call; the program ends as soon as the handler returns.</summary>
    public static void HandleLoss(LossHandler handler)
    {
        if (OperatingSystem.IsLinux())
            XSetIOErrorHandler(handler);
    }

    public void Dispose()
    {
        if (_connection != 0)
            XCloseDisplay(_connection);
    }

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string? name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial nint XSetIOErrorHandler(LossHandler handler);

    /// <summary>Whoever gives one has to keep it.</summary>
    internal delegate int LossHandler(nint display);
}
