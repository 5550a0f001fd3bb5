using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Things that are sorted among themselves: those of one sorting group, or the outermost ones.</summary>
internal sealed class DrawUnit
{
    private readonly OrderSorter _sorter = new();
    private readonly List<DrawItem> _items = [];
    private readonly List<ushort> _orders = [];
    private DrawUnit? _outer;

    public List<SpriteMask> Masks { get; } = [];

    /// <summary>How much of the whole unit is to be seen.</summary>
    public float Alpha { get; private set; }

    public DrawUnit? NearestMasks => Masks.Count > 0 ? this : _outer?.NearestMasks;

    public ReadOnlySpan<DrawItem> Items => CollectionsMarshal.AsSpan(_items);

    public void Reset(DrawUnit? outer, float alpha)
    {
        _outer = outer;
        Alpha = alpha;
        _items.Clear();
        _orders.Clear();
        Masks.Clear();
    }

    public void Add(int order, DrawItem item)
    {
        _orders.Add((ushort)(Math.Clamp(order, short.MinValue, short.MaxValue) - short.MinValue));
        _items.Add(item);
    }

    /// <summary>The places of the items from back to front.</summary>
    public ReadOnlySpan<int> Sort() => _sorter.Sort(CollectionsMarshal.AsSpan(_orders));
}

/// <summary>One thing or one unit in the order of drawing.</summary>
internal readonly record struct DrawItem(IDrawable? Drawable, DrawUnit? Unit, int Scope);
