using System.Diagnostics;
using Engine.Tests;

namespace Zorvel.Content.Tests.Scripts;

/// <summary>Plays the kept scripts through the real program, those that take pictures in a window on a virtual screen.</summary>
public sealed class ScriptTests : IDisposable
{
    private static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "Scripts");

    private readonly string _pictures = Directory.CreateTempSubdirectory("pictures-").FullName;

    public static TheoryData<string> Scripts => [.. Directory.GetFiles(Folder).Select(file => Path.GetFileName(file)).Order()];

    public void Dispose() => Directory.Delete(_pictures, recursive: true);

    [Theory]
    [MemberData(nameof(Scripts))]
    public void The_game_can_be_played_so(string script)
    {
        var program = Path.Combine(AppContext.BaseDirectory, "Playtest.dll");
        var start = Companion.Of("dotnet", program, "--out", _pictures, Path.Combine(Folder, script));
        start.RedirectStandardOutput = start.RedirectStandardError = true;
        using var play = Process.Start(start)!;
        var events = play.StandardOutput.ReadToEndAsync();
        var complaints = play.StandardError.ReadToEnd();
        play.WaitForExit();
        Assert.True(play.ExitCode == 0, $"{complaints}\n{string.Join('\n', events.Result.Split('\n').TakeLast(20))}");
    }
}
