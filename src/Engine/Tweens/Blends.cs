/*
 * Holds the arithmetic for the plain types that tweens work on: Of looks up the blend by type, and
 * Add turns a relative end into a real one for EndTween. Both know the same five types and throw
 * for others, so a new type needs an entry in each.
 */
using System.Numerics;

namespace Engine;

/// <summary>How plain values are blended and added.</summary>
internal static class Blends
{
    private static readonly Dictionary<Type, Delegate> Known = new()
    {
        [typeof(float)] = new Blend<float>(static (from, to, part) => from + (to - from) * part),
        [typeof(double)] = new Blend<double>(static (from, to, part) => from + (to - from) * part),
        [typeof(Vector2)] = new Blend<Vector2>(static (from, to, part) => from + (to - from) * part),
        [typeof(int)] = new Blend<int>(static (from, to, part) => (int)Whole(from, to, part)),
        [typeof(long)] = new Blend<long>(Whole),
    };

    public static Blend<T> Of<T>() =>
        Known.TryGetValue(typeof(T), out var blend)
            ? (Blend<T>)blend
            : throw new ArgumentException($"Say how a {typeof(T).Name} is blended.");

    public static T Add<T>(T start, T change) => (start, change) switch
    {
        (float a, float b) => (T)(object)(a + b),
        (double a, double b) => (T)(object)(a + b),
        (Vector2 a, Vector2 b) => (T)(object)(a + b),
        (int a, int b) => (T)(object)(a + b),
        (long a, long b) => (T)(object)(a + b),
        _ => throw new InvalidOperationException($"A {typeof(T).Name} has no relative end."),
    };

    /// <summary>
    /// At part 1 the end is returned untouched, since a large difference can lose digits as a
    /// double. Halves round to even: 0 to 5 at 0.5 gives 2. An int is widened first, so its
    /// difference cannot overflow.
    /// </summary>
    private static long Whole(long from, long to, float part) =>
        part == 1 ? to : from + (long)Math.Round((to - from) * (double)part);
}

/// <summary>A value between two others; the part may lie a little outside 0 and 1.</summary>
public delegate T Blend<T>(T from, T to, float part);
