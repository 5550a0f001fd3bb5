using System.Diagnostics;

namespace Engine.Tests;

/// <summary>A screen without a monitor, on which a window can be opened and photographed.</summary>
internal sealed class VirtualScreen : IDisposable
{
    private readonly Process _server;

    /// <param name="memoryFolder">Where the server keeps its pixels in a file that others can read.</param>
    public VirtualScreen(int width, int height, string? memoryFolder = null)
    {
        // The server chooses a free display and writes its number.
        string[] arguments = ["-displayfd", "1", "-screen", "0", $"{width}x{height}x24", "-nolisten", "tcp"];
        var start = Companion.Of("Xvfb", memoryFolder == null ? arguments : [.. arguments, "-fbdir", memoryFolder]);
        start.RedirectStandardOutput = start.RedirectStandardError = true;
        _server = Process.Start(start)!;
        _server.ErrorDataReceived += static (_, _) => { };
        _server.BeginErrorReadLine();
        Display = $":{_server.StandardOutput.ReadLine() ?? throw new IOException("Xvfb ended before it opened a screen.")}";
    }

    public string Display { get; }

    public int ProcessId => _server.Id;

    public void Dispose()
    {
        _server.Kill();
        _server.WaitForExit();
        _server.Dispose();
    }
}
