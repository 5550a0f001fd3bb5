/*
 * Builds and starts the program for tests, records its events and log, and offers a hand to tap
 * with and a view of the open card. The constructor does the whole start, so a test gets a game
 * that has already played three seconds and moves on only when Play is called.
 */
using Zorvel.Content.Cards;
using Zorvel.Desktop;
using Zorvel.Playtest;

namespace Zorvel.Content.Tests.Startup;

/// <summary>The whole program without a window, a few seconds after its start on a given folder.</summary>
internal sealed class StartedGame : IDisposable
{
    private readonly ZorvelProgram _program;

    public StartedGame(LaunchOptions launch, Action<World>? prepare = null)
    {
        _program = new ZorvelProgram(launch, options => options with { Scripted = true, Silent = true, Seed = 1 });
        // Both listeners are added before the start, or its first lines would be lost.
        World.Events.Written += line => Events.Add($"{line.Thing} {line.Happened} {line.Value}".TrimEnd());
        World.Log.Written += Log.Add;
        Hand = new PlayerHand(World);
        PastLessons.Give(World);
        prepare?.Invoke(World);
        _program.Start();
        Play(3);
    }

    public World World => _program.World;

    public PlayerHand Hand { get; }

    public List<string> Events { get; } = [];

    public List<LogLine> Log { get; } = [];

    /// <summary>All that the open card says; nothing without one.</summary>
    public string Card => string.Join('\n', World.Scenes.AllComponents(includeInactive: false).OfType<Label>()
        .Where(label => label.Node.GetInParents<Canvas>()?.Node.Name == nameof(InfoCard)).Select(label => label.Text));

    /// <summary>
    /// The cast lets null through, so a service that is not found shows only at its first use.
    /// </summary>
    public T Get<T>() where T : class => (T)_program.FindService(typeof(T))!;

    public void Play(float seconds) => World.Play(seconds);

    public void Dispose() => _program.Dispose();
}
