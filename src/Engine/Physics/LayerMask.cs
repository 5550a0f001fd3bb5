using System.Collections;

namespace Engine;

/// <summary>A set of physics layers.</summary>
public readonly record struct LayerMask(uint Bits)
{
    public static LayerMask All => new(uint.MaxValue);

    public static LayerMask Of(params ReadOnlySpan<int> layers)
    {
        var bits = 0u;
        foreach (var layer in layers)
            bits |= 1u << layer;
        return new LayerMask(bits);
    }

    public static LayerMask operator |(LayerMask a, LayerMask b) => new(a.Bits | b.Bits);

    public bool Has(int layer) => (Bits & (1u << layer)) != 0;
}

/// <summary>
/// Which layers meet, written as one expression: <c>new CollisionTable { { Walkers, Walkers, Ground }, … }</c>.
/// What one layer is told holds for the other too.
/// </summary>
public sealed class CollisionTable : IEnumerable
{
    private readonly uint[] _met = new uint[32];

    public LayerMask this[int layer] => new(_met[layer]);

    public static CollisionTable Everything()
    {
        var table = new CollisionTable();
        Array.Fill(table._met, uint.MaxValue);
        return table;
    }

    public void Add(int layer, params ReadOnlySpan<int> others)
    {
        foreach (var other in others)
        {
            _met[layer] |= 1u << other;
            _met[other] |= 1u << layer;
        }
    }

    IEnumerator IEnumerable.GetEnumerator() => _met.GetEnumerator();
}
