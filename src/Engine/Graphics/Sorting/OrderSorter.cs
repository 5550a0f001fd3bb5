namespace Engine;

/// <summary>Sorts things by their order in two walks; things of equal order keep their places among each other.</summary>
internal sealed class OrderSorter
{
    private const int Few = 32;

    private int[]? _starts;
    private int[] _half = [];
    private int[] _sorted = [];

    /// <summary>The places of the things from the lowest order to the highest, valid until the next call.</summary>
    public ReadOnlySpan<int> Sort(ReadOnlySpan<ushort> orders)
    {
        if (orders.Length > _sorted.Length)
            (_half, _sorted) = (new int[orders.Length * 2], new int[orders.Length * 2]);
        if (orders.Length <= Few)
        {
            SortFew(orders);
        }
        else
        {
            var starts = CountStarts(orders, 0);
            for (var i = 0; i < orders.Length; i++)
                _half[starts[orders[i] & 255]++] = i;
            CountStarts(orders, 8);
            for (var i = 0; i < orders.Length; i++)
                _sorted[starts[orders[_half[i]] >> 8]++] = _half[i];
        }
        return _sorted.AsSpan(0, orders.Length);
    }

    private void SortFew(ReadOnlySpan<ushort> orders)
    {
        for (var i = 0; i < orders.Length; i++)
        {
            var place = i;
            for (; place > 0 && orders[_sorted[place - 1]] > orders[i]; place--)
                _sorted[place] = _sorted[place - 1];
            _sorted[place] = i;
        }
    }

    /// <summary>Where the things begin whose order has a certain upper or lower half.</summary>
    private int[] CountStarts(ReadOnlySpan<ushort> orders, int shift)
    {
        _starts ??= new int[256];
        Array.Clear(_starts);
        foreach (var order in orders)
            _starts[order >> shift & 255]++;
        var sum = 0;
        foreach (ref var start in _starts.AsSpan())
            (start, sum) = (sum, sum + start);
        return _starts;
    }
}
