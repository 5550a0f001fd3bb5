using System.Numerics;

namespace Engine;

/// <summary>A seeded generator of random numbers; equal seeds give equal rows on every machine.</summary>
public sealed class Randomness
{
    private ulong _state;

    public Randomness(int seed) => Seed(seed);

    public void Seed(int seed) => _state = Mix((ulong)(uint)seed + 0x9E3779B97F4A7C15);

    /// <summary>From 0 up to, but not including, 1.</summary>
    public float Value => (Next() >> 40) * (1f / (1 << 24));

    public bool Chance(float probability) => Value < probability;

    /// <summary>Both ends can come.</summary>
    public float Range(float min, float max) => min + (max - min) * ((Next() >> 40) * (1f / ((1 << 24) - 1)));

    /// <summary>From <paramref name="min"/> up to, but not including, <paramref name="max"/>; min if there is nothing between them.</summary>
    public int Range(int min, int max) =>
        max <= min ? min : (int)(min + (long)((Next() >> 32) * (ulong)((long)max - min) >> 32));

    public Vector2 InsideUnitCircle()
    {
        var (sin, cos) = MathF.SinCos(Range(0, MathF.Tau));
        return new Vector2(cos, sin) * MathF.Sqrt(Value);
    }

    public T Pick<T>(IReadOnlyList<T> items) => items[Range(0, items.Count)];

    private ulong Next() => Mix(_state += 0x9E3779B97F4A7C15);

    private static ulong Mix(ulong z)
    {
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
        return z ^ (z >> 31);
    }
}
