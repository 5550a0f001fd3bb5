using Zorvel.Desktop;

namespace Zorvel.Content.Tests.Modes;

/// <summary>The whole game without a window, played from its first start.</summary>
internal sealed class PlayedGame : IDisposable
{
    /// <summary>All games share what they have painted and rendered.</summary>
    private static readonly string Cache = Path.Combine(AppContext.BaseDirectory, "Cache");

    private readonly string _folder = Directory.CreateTempSubdirectory("game-").FullName;
    private readonly ZorvelProgram _program;

    /// <param name="prepare">Changes the world before the game starts in it.</param>
    /// <param name="isHeard">Its sounds are made ready, which takes long the first time.</param>
    public PlayedGame(Action<World>? prepare = null, bool isHeard = false)
    {
        _program = new ZorvelProgram(
            new LaunchOptions { DataFolder = _folder },
            options => options with { Scripted = true, Silent = !isHeard, Seed = 1, CacheFolder = Cache });
        World.Events.Written += line => Events.Add($"{line.Thing} {line.Happened} {line.Value}".TrimEnd());
        prepare?.Invoke(World);
        _program.Start();
    }

    public World World => _program.World;

    /// <summary>Everything that has happened.</summary>
    public List<string> Events { get; } = [];

    public T Get<T>() where T : class => (T)_program.FindService(typeof(T))!;

    public void Play(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds / Clock.FrameLength); frames > 0; frames--)
            World.Frame();
    }

    /// <summary>Until something happens that has not happened yet.</summary>
    public void PlayUntil(string happening, float seconds = 10)
    {
        var known = Events.Count;
        for (var frames = (int)(seconds / Clock.FrameLength); Events.FindIndex(known, text => text.Contains(happening)) < 0; frames--)
        {
            Assert.True(frames > 0, $"{happening} did not happen. Last: {string.Join("; ", Events.TakeLast(5))}");
            World.Frame();
        }
    }

    public void Dispose()
    {
        _program.Dispose();
        Directory.Delete(_folder, recursive: true);
    }
}
