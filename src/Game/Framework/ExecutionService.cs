using System.Diagnostics;
using Zorvel.Framework.Logging;

namespace Zorvel.Framework;

/// <summary>Measures how long pieces of work take, for developers.</summary>
public interface IExecutionService
{
    void Run(string key);

    /// <summary>Writes the time since <see cref="Run"/> to the log.</summary>
    void Stop(string key);

    void StopAll();
}

public sealed class ExecutionService : IExecutionService, IDisposable
{
    private readonly Dictionary<string, Stopwatch> _stopwatches = [];

    /// <summary>Minutes, seconds and hundredths; whole hours are left out.</summary>
    public static string Format(TimeSpan time) => $"{time:mm\\:ss\\.ff}";

    public void Run(string key)
    {
        if (!_stopwatches.TryAdd(key, Stopwatch.StartNew()))
            Log.Editor.Warn($"A timer with this key has already been started: <{key}>");
    }

    public void Stop(string key)
    {
        if (_stopwatches.Remove(key, out var stopwatch))
            Report(key, stopwatch);
        else
            Log.Editor.Warn($"There is no timer with this key: <{key}>");
    }

    public void StopAll()
    {
        foreach (var (key, stopwatch) in _stopwatches)
            Report(key, stopwatch);
        _stopwatches.Clear();
    }

    void IDisposable.Dispose() => StopAll();

    private static void Report(string key, Stopwatch stopwatch) =>
        Log.Editor.Info($"Execution time <{key}>: {Format(stopwatch.Elapsed)}");
}

public sealed class ExecutionInstaller : IInstaller
{
    public void InstallBindings(Container container) => container.Bind<ExecutionService>();
}
