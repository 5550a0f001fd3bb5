namespace Engine;

/// <summary>Things that are sorted among themselves: those of one sorting group, or the outermost ones.</summary>
internal sealed class DrawUnit
{
    private readonly List<DrawItem> _items = [];
    private readonly List<DrawItem> _sorted = [];
    private long[] _keys = new long[16];
    private DrawUnit? _outer;
    private bool _isSorted;

    public List<SpriteMask> Masks { get; } = [];

    public DrawUnit? NearestMasks => Masks.Count > 0 ? this : _outer?.NearestMasks;

    public void Reset(DrawUnit? outer)
    {
        _outer = outer;
        _items.Clear();
        _isSorted = true;
        Masks.Clear();
    }

    public void Add(int order, DrawItem item)
    {
        var index = _items.Count;
        if (index == _keys.Length)
            Array.Resize(ref _keys, index * 2);
        // Equal orders keep the order of the tree.
        _keys[index] = (long)order << 32 | (uint)index;
        _isSorted &= index == 0 || _keys[index] > _keys[index - 1];
        _items.Add(item);
    }

    public List<DrawItem> Sort()
    {
        if (_isSorted)
            return _items;
        var keys = _keys.AsSpan(0, _items.Count);
        keys.Sort();
        _sorted.Clear();
        foreach (var key in keys)
            _sorted.Add(_items[(int)(uint)key]);
        return _sorted;
    }
}
