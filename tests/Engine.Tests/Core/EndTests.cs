using System.Diagnostics;

namespace Engine.Tests.Core;

public sealed class EndTests : IDisposable
{
    /// <summary>Only a fault makes the test wait so long.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(2);

    private readonly string _folder = Directory.CreateTempSubdirectory("end").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Theory]
    // A logout sends both.
    [InlineData("kill -TERM $GAME; kill -HUP $GAME", 0)]
    [InlineData("kill -KILL $SCREEN", 1)]
    public void Whatever_ends_a_game_from_outside_its_last_words_are_saved(string command, int exitCode)
    {
        using var screen = new VirtualScreen(EndlessGame.Width, EndlessGame.Height);
        var start = Companion.Of("dotnet", typeof(EndlessGame).Assembly.Location, nameof(EndlessGame), _folder);
        start.Environment["DISPLAY"] = screen.Display;
        using var game = Process.Start(start)!;
        // Whoever opened the save before the game has written it would make one of his own.
        Assert.True(SpinWait.SpinUntil(() => File.Exists(Path.Combine(_folder, "save.json")), Patience), "The game does not begin.");

        Process.Start("sh", ["-c", $"GAME={game.Id}; SCREEN={screen.ProcessId}; {command}"]).WaitForExit();

        Assert.True(game.WaitForExit(Patience), "The game goes on.");
        Assert.Equal((exitCode, true), (game.ExitCode, HasLastWords()));
    }

    private bool HasLastWords()
    {
        using var world = new World(new WorldOptions { DataFolder = _folder });
        return world.Storage.Has(EndlessGame.LastWords);
    }
}

/// <summary>Runs in a window until it is ended from outside.</summary>
internal static class EndlessGame
{
    public const int Width = 360;
    public const int Height = 640;
    public const string LastWords = "last words";

    public static void Run(string folder)
    {
        using var signals = new EndSignals();
        using var world = new World(new WorldOptions { DataFolder = folder });
        using var window = new Window("Test", Width, Height);
        window.Show(world);
        world.Scenes.Put(new Node("Camera") { new CameraView(), new Speaker() });
        new GameLoop(world, window, signals).Run();
    }

    private sealed class Speaker : Component
    {
        protected override void OnQuit() => World.Storage.Set(LastWords, 1);
    }
}
