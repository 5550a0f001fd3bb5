using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>
/// Without a driver that will do, the window library only notes it and then crashes, and no exception can pass through it. So the program ends
/// as soon as it notes that.
/// </summary>
internal static unsafe class DriverCheck
{
    private const string Missing = "The window could not be opened; the graphics driver must know OpenGL 3.3.";

    /// <summary>No driver, none with that version, none with such a picture.</summary>
    private static readonly string[] Notes = ["GLFW: Error: 65542", "GLFW: Error: 65543", "GLFW: Error: 65545"];

    public static void OpenWindow(int width, int height, string title)
    {
        Raylib.SetTraceLogCallback(&Hear);
        Raylib.InitWindow(width, height, title);
        Raylib.SetTraceLogCallback(null);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Hear(int level, sbyte* format, sbyte* arguments)
    {
        var note = Logging.GetLogMessage((nint)format, (nint)arguments);
        Console.Error.Say(note);
        if (!Notes.Any(known => note.StartsWith(known, StringComparison.Ordinal)))
            return;
        Console.Error.Say(Missing);
        // Else it would play on unseen while the player reads.
        World.CurrentOrNone?.AskToQuit();
        ErrorBox.Show(Missing);
        Environment.Exit(1);
    }
}
