namespace Zorvel.Services.Updates;

/// <summary>A list that may change while it is called: whoever comes is called too, and nobody is passed over.</summary>
internal sealed class Subscribers<T>(Action<T> call) where T : class
{
    private readonly List<T> _items = [];
    private int _next;

    public void Add(T item) => _items.Add(item);

    public void Remove(T item)
    {
        var index = _items.IndexOf(item);
        if (index < 0)
            return;
        _items.RemoveAt(index);
        if (index < _next)
            _next--;
    }

    public void Call()
    {
        for (_next = 0; _next < _items.Count;)
            call(_items[_next++]);
        _next = 0;
    }
}
