/*
 * Runs the built program as a separate process on a virtual screen and works it with real clicks,
 * keys and close requests. What it did is judged from outside: by its windows, its exit code, its
 * error output and the keys in save.json. Where to click is found beforehand by PlaceOf, which
 * plays the same save in this process at the same window size. The save file therefore has to be
 * written first, then the places found, and only then the program started.
 */
using System.Diagnostics;
using System.Numerics;
using Zorvel.Content.Tests.Modes;
using Zorvel.Content.Tests.Startup;
using Zorvel.Desktop;
using Zorvel.Framework.Builds;
using Zorvel.Progress;
using Zorvel.Progress.Server;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Content.Tests.Desktop;

/// <summary>The program as a player starts it, in its window and with a real pointer.</summary>
public sealed class WindowTests : IDisposable
{
    /// <summary>Only a fault makes the test wait so long.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(10);

    private readonly string _folder = Directory.CreateTempSubdirectory("window-").FullName;

    private string SaveFile => Path.Combine(_folder, "save.json");

    private string UserFolder => Path.Combine(_folder, "user");

    /// <summary>
    /// The Cache link in the folder is removed as a link, so the shared cache it points to stays.
    /// </summary>
    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void The_window_uses_a_small_screen_and_hears_every_click_and_the_first_request_to_close()
    {
        File.WriteAllText(SaveFile, """{ "ClassicLevelShowNumKey": 2 }""");
        // The places depend on the window size: 1174 by 660 is the size in which the window opens,
        // 700 by 480 the one it gets later. The calls also store progress in the save, so they
        // must end before the program starts.
        var (settings, sound, music) = (PlaceOf(["settings"], 1174, 660), PlaceOf(["settings", "Sound"], 1174, 660), PlaceOf(["settings", "Music"], 700, 480));
        Directory.CreateSymbolicLink(Path.Combine(_folder, "Cache"), Directory.CreateDirectory(PlayedGame.Cache).FullName);
        using var desk = new Desk(1366, 768, UserFolder);
        using var game = Start(desk);

        string? window = null;
        WaitUntil("the window opens", () => (window = desk.FindWindows("Zorvel").FirstOrDefault()) != null);
        // The window is centred: 96 pixels are left at both sides (96 + 1174 + 96 = 1366) and 54
        // above and below (54 + 660 + 54 = 768).
        Assert.Equal(new Bounds(new(96, 54), new(1270, 714)), desk.PlaceOf(window!));
        // The clicks are repeated until one has been heard. A try too many does no harm, since the
        // key's presence in the save is asked for and not its value.
        WaitUntil("the sound is switched", () =>
        {
            desk.Click(window!, settings);
            desk.Click(window!, sound);
            return HasSaved("Sound");
        });

        // Both programs get the same save folder, so the second must refuse: it shows a notice
        // and, once that is closed, ends with code 1.
        using (var second = Start(desk))
        {
            string? notice = null;
            WaitUntil("a second program shows a window", () => (notice = desk.FindWindows("Zorvel").FirstOrDefault(other => other != window)) != null);
            desk.AskToClose(notice!);
            Assert.True(second.WaitForExit(Patience));
            Assert.Equal((1, $"The game runs already with the saves in {_folder}.\n"), (second.ExitCode, second.StandardError.ReadToEnd()));
        }

        desk.Resize(window!, 700, 480);
        // This click is sent once, outside the wait, while the process is stopped. Press and
        // release then lie in the queue together and must still count as a click.
        desk.WhileLate(game, () => desk.Click(window!, music));
        WaitUntil("the music is switched", () => HasSaved("Music"));

        desk.WhileLate(game, () => desk.AskToClose(window!));
        Assert.True(game.WaitForExit(Patience), "The window stays open.");
        Assert.Equal(0, game.ExitCode);
        Assert.DoesNotMatch("(?m)^(Info|Error):", game.StandardError.ReadToEnd());
        Assert.NotEmpty(Directory.GetFiles(Path.Combine(UserFolder, "Zorvel players")));
    }

    [Fact]
    public void A_key_is_heard_that_goes_down_and_up_within_one_late_frame()
    {
        File.WriteAllText(SaveFile, "{}");
        Directory.CreateSymbolicLink(Path.Combine(_folder, "Cache"), Directory.CreateDirectory(PlayedGame.Cache).FullName);
        using var desk = new Desk(640, 480, UserFolder);
        using var game = Start(desk, "--build", "development");
        // The error output is a pipe; reading it all along keeps it from filling up and blocking
        // the program.
        game.BeginErrorReadLine();
        string? window = null;
        WaitUntil("the window opens", () => (window = desk.FindWindows("Zorvel").FirstOrDefault()) != null);

        // The menu comes late in the start, which stands still while the game is held up: it gets more time after each try.
        var timeToStart = TimeSpan.Zero;
        WaitUntil("the developers' menu opens and saves its switches", () =>
        {
            // The pause grows with each try: 0.5 seconds, then 1, then 1.5.
            Thread.Sleep(timeToStart += TimeSpan.FromSeconds(0.5));
            desk.WhileLate(game, () => desk.Key(window!, "d"));
            return HasSaved(DebugConst.ADS_STATE_KEY);
        });

        desk.AskToClose(window!);
        Assert.True(game.WaitForExit(Patience));
    }

    /// <summary>Where the last of some buttons lies, in pixels from a window's upper left corner, once those before it were tapped.</summary>
    private Vector2 PlaceOf(string[] buttons, int width, int height)
    {
        using var game = new StartedGame(new LaunchOptions { DataFolder = _folder, Width = width, Height = height }, static world => new MutedPopups(world).MuteAllBut());
        // An old save is greeted with letters.
        while (game.Get<LocalLetterService>().HasUnclaimedLetters)
        {
            game.Hand.Tap("Close");
            game.Play(2);
        }
        // All but the last button are tapped, as they lead to it. With a single name nothing is
        // tapped.
        foreach (var button in buttons[..^1])
        {
            game.Hand.Tap(button);
            game.Play(1);
        }
        // The real program is to find the intro and the lessons behind it too.
        game.Get<ICommonProgress>().SaveData(true);
        game.Get<ITutorialProgress>().SaveData(true);
        var point = game.Hand.PointOf(buttons[^1]);
        // PointOf measures upwards from the bottom, the pointer downwards from the top: in a
        // height of 660, 600 becomes 60.
        return point with { Y = height - point.Y };
    }

    private Process Start(Desk desk, params string[] options) => desk.Start("dotnet", [typeof(ZorvelProgram).Assembly.Location, "--save", _folder, .. options]);

    /// <summary>
    /// Searches the plain text, so the file must exist; both tests write it before they start the
    /// program.
    /// </summary>
    private bool HasSaved(string key) => File.ReadAllText(SaveFile).Contains($"\"{key}\":");

    private static void WaitUntil(string what, Func<bool> happened)
    {
        // The condition is tried at once and then every 300 milliseconds. It runs anew each time,
        // which lets callers put clicks and keys into it.
        for (var watch = Stopwatch.StartNew(); !happened(); Thread.Sleep(300))
            Assert.True(watch.Elapsed < Patience, $"It does not happen that {what}.");
    }
}
