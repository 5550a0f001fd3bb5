using System.Diagnostics;

namespace Zorvel.Playtest;

/// <summary>A screen without a monitor, on which a window can be opened and photographed.</summary>
internal sealed class VirtualScreen : IDisposable
{
    private readonly Process _server;

    private VirtualScreen(Process server, string display) => (_server, Display) = (server, display);

    public string Display { get; }

    public static VirtualScreen Start(Options options)
    {
        var start = new ProcessStartInfo("Xvfb") { RedirectStandardOutput = true, RedirectStandardError = true };
        // The server chooses a free display and writes its number.
        string[] arguments = ["-displayfd", "1", "-screen", "0", $"{options.Width}x{options.Height}x24", "-nolisten", "tcp"];
        foreach (var argument in arguments)
            start.ArgumentList.Add(argument);
        var server = Process.Start(start) ?? throw new ScriptException("Xvfb can't be started.");
        server.ErrorDataReceived += (_, _) => { };
        server.BeginErrorReadLine();
        var number = server.StandardOutput.ReadLine()
            ?? throw new ScriptException("Xvfb ended before it opened a screen.");
        return new VirtualScreen(server, $":{number}");
    }

    public void Dispose()
    {
        _server.Kill();
        _server.WaitForExit();
        _server.Dispose();
    }
}
