using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Looks ahead into the events that wait for the window on an X screen. The window library tells only how the button
/// stands after all of them, and so would miss a click that began and ended while one picture was drawn.
/// </summary>
internal static unsafe partial class QueuedClicks
{
    private const int ButtonPress = 4;
    private const int ButtonRelease = 5;
    private const int LeftButton = 1;

    /// <summary>Tells each change of the left button, in pixels from the upper left corner; the events stay where they are.</summary>
    public static void Peek(Action<Vector2, bool> tell)
    {
        if (!OperatingSystem.IsLinux() || glXGetCurrentDisplay() is not (var display and not 0))
            return;
        using var listener = new GCHandle<Action<Vector2, bool>>(tell);
        ButtonEvent none;
        XCheckIfEvent(display, &none, &Look, GCHandle<Action<Vector2, bool>>.ToIntPtr(listener));
    }

    [UnmanagedCallersOnly]
    private static int Look(nint display, ButtonEvent* waiting, nint listener)
    {
        if (*waiting is { Type: ButtonPress or ButtonRelease, Button: LeftButton } change)
            GCHandle<Action<Vector2, bool>>.FromIntPtr(listener).Target(new Vector2(change.X, change.Y), change.Type == ButtonPress);
        return 0;
    }

    [LibraryImport("libGL.so.1")]
    private static partial nint glXGetCurrentDisplay();

    [LibraryImport("libX11.so.6")]
    private static partial int XCheckIfEvent(
        nint display, ButtonEvent* taken, delegate* unmanaged<nint, ButtonEvent*, nint, int> takes, nint argument);

    [StructLayout(LayoutKind.Explicit, Size = 192)]
    private struct ButtonEvent
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(64)] public int X;
        [FieldOffset(68)] public int Y;
        [FieldOffset(84)] public int Button;
    }
}
