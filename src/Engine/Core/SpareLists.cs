namespace Engine;

/// <summary>Lists that are needed for a moment, again and again, even within one another.</summary>
public sealed class SpareLists<T>
{
    private readonly Stack<List<T>> _lists = [];

    public List<T> Take() => _lists.TryPop(out var list) ? list : [];

    public void Return(List<T> list)
    {
        list.Clear();
        _lists.Push(list);
    }
}
