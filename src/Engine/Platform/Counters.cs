using System.Diagnostics;

namespace Engine;

/// <summary>Figures about the running program by category and name, for those who look for what is slow or large.</summary>
public sealed class Counters
{
    private readonly Dictionary<(string, string), Func<long>> _figures = [];
    private readonly List<Recorder> _recorders = [];
    private long _frameStart;
    private long _frameTime;

    internal Counters()
    {
        Define("Memory", "Total Reserved Memory", () => ReservedMemory);
        Define("Memory", "GC Reserved Memory", () => GC.GetGCMemoryInfo().TotalCommittedBytes);
        Define("Memory", "System Used Memory", () => AllocatedMemory);
        Define("Internal", "Main Thread", () => _frameTime);
    }

    public long AllocatedMemory => Environment.WorkingSet;

    public long ReservedMemory
    {
        get
        {
            using var process = Process.GetCurrentProcess();
            return process.PrivateMemorySize64;
        }
    }

    public long ManagedMemory => GC.GetTotalMemory(forceFullCollection: false);

    /// <summary>Offers a figure; it is read once a frame while somebody records it.</summary>
    public void Define(string category, string name, Func<long> read) => _figures[(category, name)] = read;

    /// <summary>Records a figure until the recorder is disposed. One that nobody offers gives a recorder that is not valid.</summary>
    public Recorder Record(string category, string name, int capacity = 1)
    {
        var recorder = new Recorder(_figures.GetValueOrDefault((category, name)), capacity, _recorders);
        _recorders.Add(recorder);
        return recorder;
    }

    internal void BeginFrame() => _frameStart = Stopwatch.GetTimestamp();

    internal void EndFrame()
    {
        _frameTime = Stopwatch.GetElapsedTime(_frameStart).Ticks * TimeSpan.NanosecondsPerTick;
        foreach (var recorder in _recorders)
            recorder.Sample();
    }
}
