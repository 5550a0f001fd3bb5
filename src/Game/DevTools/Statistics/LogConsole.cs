using System.Collections.Concurrent;

namespace Zorvel.DevTools;

/// <summary>Counts the warnings and errors of the log on a small button, which opens its last lines.</summary>
public sealed class LogConsole : Component, IUpdate
{
    private const int KeptLines = 60;
    private const int LongestLine = 400;

    /// <summary>Any thread may write to the log.</summary>
    private readonly ConcurrentQueue<LogLine> _news = [];
    private readonly Queue<Node> _lines = [];
    private int _warnings;
    private int _errors;

    public required Label Counts { get; init; }

    /// <summary>The newest comes first.</summary>
    public required Node LinesParent { get; init; }

    public required Func<LogLine, Node> MakeLine { get; init; }

    public void Update()
    {
        while (_news.TryDequeue(out var line))
            Add(line);
    }

    public void Clear()
    {
        _lines.Clear();
        LinesParent.DestroyChildren();
        ShowCounts(0, 0);
    }

    /// <summary>Posts the lines to the team's chat. What comes of it is a line too.</summary>
    public Task Post()
    {
        var file = World.DataFolder.PathTo("game.log");
        File.WriteAllLines(file, LinesParent.GetAllInChildren<Label>().Select(static line => line.PlainText).Reverse());
        return new SlackPostFile(World).PostFile(file);
    }

    protected override void OnCreate()
    {
        Node.KeepForever();
        World.Log.Written += _news.Enqueue;
        ShowCounts(0, 0);
    }

    protected override void OnDestroy() => World.Log.Written -= _news.Enqueue;

    private void Add(LogLine line)
    {
        ShowCounts(_warnings + (line.Channel == LogChannel.Warning ? 1 : 0), _errors + (line.Channel == LogChannel.Error ? 1 : 0));
        var view = World.Scenes.Put(MakeLine(line with { Text = line.Text[..Math.Min(line.Text.Length, LongestLine)] }), LinesParent);
        view.SiblingIndex = 0;
        _lines.Enqueue(view);
        if (_lines.Count > KeptLines)
            _lines.Dequeue().Destroy();
    }

    private void ShowCounts(int warnings, int errors)
    {
        (_warnings, _errors) = (warnings, errors);
        Counts.Text = $"<color=yellow>{warnings}</color> / <color=red>{errors}</color>";
    }
}
