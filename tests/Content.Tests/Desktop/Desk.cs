using System.Diagnostics;
using System.Numerics;
using System.Runtime.InteropServices;
using Engine.Tests;

namespace Zorvel.Content.Tests.Desktop;

/// <summary>A virtual screen with a real pointer, and the little that a window manager would do on it.</summary>
/// <param name="userFolder">In place of the one in which programs keep the settings of whoever runs the tests.</param>
internal sealed class Desk(int width, int height, string userFolder) : IDisposable
{
    private const int ClientMessage = 33;

    private readonly VirtualScreen _screen = new(width, height);

    public Process Start(string program, params IEnumerable<string> arguments)
    {
        var start = Companion.Of(program, arguments);
        start.Environment["DISPLAY"] = _screen.Display;
        start.Environment["XDG_CONFIG_HOME"] = userFolder;
        start.RedirectStandardOutput = start.RedirectStandardError = true;
        return Process.Start(start)!;
    }

    /// <summary>Only those that are to be seen.</summary>
    public string[] FindWindows(string title) => Xdotool($"search --onlyvisible --name ^{title}$").Split('\n', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>From the screen's upper left corner.</summary>
    public Bounds PlaceOf(string window)
    {
        var values = Xdotool($"getwindowgeometry --shell {window}").Split('\n').Select(line => line.Split('='))
            .ToDictionary(pair => pair[0], pair => int.Parse(pair[1]));
        var corner = new Vector2(values["X"], values["Y"]);
        return new Bounds(corner, corner + new Vector2(values["WIDTH"], values["HEIGHT"]));
    }

    public void Resize(string window, int newWidth, int newHeight) => Xdotool($"windowmove {window} 0 0 windowsize --sync {window} {newWidth} {newHeight}");

    /// <summary>Press and release follow each other at once.</summary>
    public void Click(string window, Vector2 point) => Xdotool($"mousemove --window {window} {(int)point.X} {(int)point.Y} click 1");

    /// <inheritdoc cref="Click"/>
    public void Key(string window, string key) => Xdotool($"windowfocus {window} key {key}");

    /// <summary>What the cross in a title bar sends.</summary>
    public void AskToClose(string window)
    {
        var display = XOpenDisplay(_screen.Display);
        var message = new long[24];
        (message[0], message[4], message[6]) = (ClientMessage, long.Parse(window), 32);
        (message[5], message[7]) = (XInternAtom(display, "WM_PROTOCOLS", 0), XInternAtom(display, "WM_DELETE_WINDOW", 0));
        XSendEvent(display, message[4], 0, 0, message);
        XCloseDisplay(display);
    }

    /// <summary>Holds a program up meanwhile, so that it finds its frames late and all events waiting at once.</summary>
    public void WhileLate(Process program, Action act)
    {
        Run("sh", "-c", $"kill -STOP {program.Id}");
        act();
        Thread.Sleep(200);
        Run("sh", "-c", $"kill -CONT {program.Id}");
    }

    public void Dispose() => _screen.Dispose();

    private string Xdotool(string command) => Run("xdotool", command.Split(' '));

    private string Run(string program, params string[] arguments)
    {
        using var process = Start(program, arguments);
        var output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return output.Trim();
    }

    [DllImport("libX11.so.6", CharSet = CharSet.Ansi, BestFitMapping = false, ThrowOnUnmappableChar = true)]
    private static extern nint XOpenDisplay(string name);

    [DllImport("libX11.so.6", CharSet = CharSet.Ansi, BestFitMapping = false, ThrowOnUnmappableChar = true)]
    private static extern long XInternAtom(nint display, string name, int onlyIfExists);

    [DllImport("libX11.so.6", CharSet = CharSet.Ansi, BestFitMapping = false, ThrowOnUnmappableChar = true)]
    private static extern int XSendEvent(nint display, long window, int propagates, long mask, long[] message);

    [DllImport("libX11.so.6", CharSet = CharSet.Ansi, BestFitMapping = false, ThrowOnUnmappableChar = true)]
    private static extern int XCloseDisplay(nint display);
}
