/*
 * Deals the files in the Scripts folder out to five test classes and plays each one in a process
 * of its own. Each nested class gives its number to Share, which supplies the script names, and
 * hands every name to Play. Play starts Playtest.dll through dotnet, and a script passes when that
 * process exits with code 0.
 */
using System.Diagnostics;
using Engine.Tests;

namespace Zorvel.Content.Tests.Scripts;

/// <summary>Plays the kept scripts through the real program, those that take pictures in a window on a virtual screen.</summary>
/// <remarks>The tests of one class run one after the other, so the scripts are dealt out to several.</remarks>
public abstract class ScriptTests : IDisposable
{
    private static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "Scripts");

    /// <summary>
    /// xUnit builds a new instance for each test case, so each script writes into its own folder,
    /// which Dispose deletes afterwards.
    /// </summary>
    private readonly string _pictures = Directory.CreateTempSubdirectory("pictures-").FullName;

    public void Dispose() => Directory.Delete(_pictures, recursive: true);

    /// <summary>
    /// The number counts from 1: share 2 of 5 gets places 1, 6 and 11. GetFiles promises no order,
    /// so without sorting the classes could split different lists and play a script twice or not at
    /// all.
    /// </summary>
    public static TheoryData<string> Share(int number, int shares) =>
        [.. Directory.GetFiles(Folder).Select(file => Path.GetFileName(file)).Order().Where((_, place) => place % shares == number - 1)];

    private void Play(string script)
    {
        var program = Path.Combine(AppContext.BaseDirectory, "Playtest.dll");
        var start = Companion.Of("dotnet", program, "--out", _pictures, Path.Combine(Folder, script));
        start.RedirectStandardOutput = start.RedirectStandardError = true;
        using var play = Process.Start(start)!;
        // Output is read in the background while errors are read here. Read one after the other, a
        // full pipe nobody empties could stop the child for good.
        var events = play.StandardOutput.ReadToEndAsync();
        var complaints = play.StandardError.ReadToEnd();
        play.WaitForExit();
        Assert.True(play.ExitCode == 0, $"{complaints}\n{string.Join('\n', events.Result.Split('\n').TakeLast(20))}");
    }

    public sealed class FirstShare : ScriptTests
    {
        [Theory]
        [MemberData(nameof(Share), 1, 5)]
        public void The_game_can_be_played_so(string script) => Play(script);
    }

    public sealed class SecondShare : ScriptTests
    {
        [Theory]
        [MemberData(nameof(Share), 2, 5)]
        public void The_game_can_be_played_so(string script) => Play(script);
    }

    public sealed class ThirdShare : ScriptTests
    {
        [Theory]
        [MemberData(nameof(Share), 3, 5)]
        public void The_game_can_be_played_so(string script) => Play(script);
    }

    public sealed class FourthShare : ScriptTests
    {
        [Theory]
        [MemberData(nameof(Share), 4, 5)]
        public void The_game_can_be_played_so(string script) => Play(script);
    }

    public sealed class FifthShare : ScriptTests
    {
        [Theory]
        [MemberData(nameof(Share), 5, 5)]
        public void The_game_can_be_played_so(string script) => Play(script);
    }
}
