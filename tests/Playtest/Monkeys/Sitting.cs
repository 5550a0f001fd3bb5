using Zorvel.Framework.States;
using Zorvel.Services;

namespace Zorvel.Playtest.Monkeys;

/// <summary>Plays a script while it is being written. All its starts of the program share this process.</summary>
internal sealed class Sitting : IDisposable
{
    private const int LinesKept = 40;

    private static readonly Step AllLessons = Step.Read("lessons all", 0);

    private readonly string _folder = Directory.CreateTempSubdirectory("monkey-").FullName;
    private readonly Options _options;
    private readonly Queue<string> _lastLines = [];
    private Player _player;

    public Sitting(Options options)
    {
        _options = options with { SaveFolder = _folder };
        _player = Start(elapsed: 0);
    }

    /// <summary>The log of whichever program runs.</summary>
    public event Action<LogLine>? Logged;

    public event Action<EventLine>? Happened;

    public List<string> Script { get; } = [$"{AllLessons.Word} {AllLessons.Text}"];

    public IEnumerable<string> LastLines => _lastLines;

    public World World => _player.World;

    public double Elapsed => _player.Elapsed;

    /// <summary>Of the classic or the boss mode; none while something else runs.</summary>
    public IExitableState? State => Modes?.RunningMachine()?.ActiveState;

    /// <summary>A battle runs, and nothing holds it.</summary>
    public bool IsFighting => State is IGameLoopState && World.Clock.Speed > 0;

    private IGameModesService? Modes => World.Container.TryResolve<IGameModesService>();

    /// <summary>A service of the running mode.</summary>
    public T Get<T>() where T : class => Modes!.Need<T>();

    public bool CanTap(string name) => _player.CanTap(name);

    public void Do(string line)
    {
        Script.Add(line);
        Remember($"> {line}");
        var step = Step.Read(line, Script.Count - 1);
        switch (step.Word)
        {
            case "restart": _player.Dispose(); break;
            case "kill": Kill(); break;
            default: _player.Do(step); return;
        }
        _player = Start(_player.Elapsed);
    }

    public void Dispose()
    {
        _player.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    private Player Start(double elapsed)
    {
        var player = new Player(_options with { Elapsed = elapsed }, [AllLessons], Remember);
        player.World.Log.Written += line => Logged?.Invoke(line);
        player.World.Events.Written += line => Happened?.Invoke(line);
        player.Start();
        return player;
    }

    /// <summary>What the program writes while it ends is taken back.</summary>
    private void Kill()
    {
        var disk = Directory.GetFiles(_folder).ToDictionary(static file => file, File.ReadAllBytes);
        _player.Dispose();
        Array.ForEach(Directory.GetFiles(_folder), File.Delete);
        foreach (var (file, content) in disk)
            File.WriteAllBytes(file, content);
    }

    private void Remember(string line)
    {
        if (_lastLines.Count == LinesKept)
            _lastLines.Dequeue();
        _lastLines.Enqueue(line);
    }
}
