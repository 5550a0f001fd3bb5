using R3;

namespace Engine;

/// <summary>Runs the per-frame work of streams within the game's frame.</summary>
internal sealed class GameFrameProvider(World world) : FrameProvider
{
    private readonly List<IFrameRunnerWorkItem> _items = [];
    private readonly List<IFrameRunnerWorkItem> _running = [];

    public override long GetFrameCount() => world.Clock.FrameCount;

    public override void Register(IFrameRunnerWorkItem callback) => _items.Add(callback);

    public void Advance(long frame)
    {
        if (_items.Count == 0)
            return;
        _running.AddRange(_items);
        _items.Clear();
        var kept = 0;
        foreach (var item in _running)
        {
            if (GoesOn(item, frame))
                _items.Insert(kept++, item);
        }
        _running.Clear();
    }

    private bool GoesOn(IFrameRunnerWorkItem item, long frame)
    {
        try
        {
            return item.MoveNext(frame);
        }
        catch (Exception error)
        {
            world.Log.Error("A stream failed", error);
            return false;
        }
    }
}
