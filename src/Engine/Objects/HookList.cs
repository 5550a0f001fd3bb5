/*
 * Calls one hook on its items in the order they were added, and puts off the shrinking of the list
 * while a run is under way.
 */
namespace Engine;

/// <summary>Components with one kind of hook, in order of activation; it may change while it runs.</summary>
internal sealed class HookList<T>(EngineLog log, Action<T> call) where T : class
{
    private readonly List<T?> _items = [];
    private bool _isRunning;
    private bool _hasHoles;

    public void Add(T item) => _items.Add(item);

    public void Remove(T item)
    {
        var index = _items.IndexOf(item);
        if (index < 0)
            return;
        if (_isRunning)
        {
            // Removing the entry now would shift later items under the loop in Run, which would
            // skip one.
            _items[index] = null;
            _hasHoles = true;
        }
        else
        {
            _items.RemoveAt(index);
        }
    }

    public void Run()
    {
        _isRunning = true;
        // Items added by a hook lie beyond this count and wait for the next run.
        var count = _items.Count;
        for (var i = 0; i < count; i++)
        {
            if (_items[i] is { } item)
                log.Guard(item, call);
        }
        _isRunning = false;
        if (!_hasHoles)
            return;
        _hasHoles = false;
        _items.RemoveAll(static item => item == null);
    }
}
