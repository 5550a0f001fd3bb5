using System.Text;

namespace Zorvel.DevTools;

/// <summary>Reports what a frame costs. A figure that nobody offers, as those of drawing without a window, is left out.</summary>
public sealed class ProfilerStats(Label profilerText) : Component, IUpdate
{
    private const int FramesBetweenReports = 10;
    private const int AveragedFrames = 15;

    private readonly StringBuilder _report = new(1000);
    private (string Name, Recorder Recorder, Func<Recorder, string> Write)[] _lines = [];
    private int _frames;

    public void Update()
    {
        if (_frames++ % FramesBetweenReports != 0)
            return;
        _report.Clear().AppendLine("<color=red>PROFILER RECORDER:</color>");
        foreach (var (name, recorder, write) in _lines.Where(static line => line.Recorder.IsValid))
            _report.AppendLine(GetName(name) + " " + write(recorder));
        profilerText.Text = _report.AppendLine("<color=red>\nPROFILER:</color>")
            .AppendLine(GetName("ALLOCATED RAM") + " " + Size(World.Counters.AllocatedMemory))
            .AppendLine(GetName("RESERVED RAM") + " " + Size(World.Counters.ReservedMemory))
            .Append(GetName("MONO RAM") + " " + Size(World.Counters.ManagedMemory)).ToString();
    }

    protected override void OnEnable() => _lines =
    [
        ("CPU", World.Counters.Record("Internal", "Main Thread", AveragedFrames), Milliseconds),
        ("SET PASS", World.Counters.Record("Render", "SetPass Calls Count"), Count),
        ("DRAW CALLS", World.Counters.Record("Render", "Draw Calls Count"), Count),
        ("VERTICES IN SCENE", World.Counters.Record("Render", "Vertices Count"), Count),
        ("TRIANGLES IN SCENE", World.Counters.Record("Render", "Triangles Count"), Count),
        ("TOTAL RESERVED MEMORY", World.Counters.Record("Memory", "Total Reserved Memory"), Size),
        ("GC RESERVED MEMORY", World.Counters.Record("Memory", "GC Reserved Memory"), Size),
        ("SYSTEM USED MEMORY", World.Counters.Record("Memory", "System Used Memory"), Size),
    ];

    protected override void OnDisable()
    {
        foreach (var line in _lines)
            line.Recorder.Dispose();
    }

    private static string GetName(string text) => $"<color=orange>{text}:</color>";

    private static string Milliseconds(Recorder nanoseconds) => $"{nanoseconds.Samples.Sum() / 1e6 / nanoseconds.Capacity:F1} ms";

    private static string Count(Recorder recorder) => $"{recorder.LastValue}";

    private static string Size(Recorder bytes) => Size(bytes.LastValue);

    private static string Size(long bytes) => SizeUtilities.SizeSuffix(bytes, 1);
}

public static class SizeUtilities
{
    private static readonly string[] SizeSuffixes = ["bytes", "KB", "MB", "GB", "TB", "PB", "EB", "ZB", "YB"];

    /// <param name="decimalPlaces">Only decides from where on the next unit is taken.</param>
    public static string SizeSuffix(long value, int decimalPlaces)
    {
        if (value < 1 || decimalPlaces < 0)
            return "0.0 KB";
        var unit = (int)(long.Log2(value) / 10);
        var size = (decimal)value / (1L << (unit * 10));
        if (Math.Round(size, decimalPlaces) >= 1000)
            (size, unit) = (size / 1024, unit + 1);
        return $"{size:n2} {SizeSuffixes[unit]}";
    }
}
