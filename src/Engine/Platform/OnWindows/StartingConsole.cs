using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The console that a program with a window was started from: Windows doesn't give it to one by itself.</summary>
public static partial class StartingConsole
{
    private const int OfParent = -1;

    /// <summary>Before the first word. What is sent to a file or another program already has its way.</summary>
    public static void Join()
    {
        if (OperatingSystem.IsWindows() && Console.OpenStandardOutput() == Stream.Null && Console.OpenStandardError() == Stream.Null)
            AttachConsole(OfParent);
    }

    [LibraryImport("kernel32.dll")]
    private static partial int AttachConsole(int process);
}
