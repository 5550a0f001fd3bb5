/*
 * Samples a value from keys sorted by their place in the clip. At finds the keys around a part,
 * and Between steps, eases or follows a cubic curve from one to the other. The curve's slopes are
 * computed at first need and dropped by Add. At needs at least one key.
 */
using System.Numerics;

namespace Engine;

/// <summary>
/// One animated value of one object over the length of a clip, smooth through its keys: it rests at the outermost
/// ones and flows through those between.
/// </summary>
internal sealed class Track(string path, Aspect aspect, bool isLoop)
{
    private readonly List<Key> _keys = [];
    private Vector4[]? _slopes;

    public string Path => path;

    public Aspect Aspect => aspect;

    /// <summary>How much of the clip's length it runs behind.</summary>
    public float Lag { get; set; }

    /// <summary>
    /// Also true without keys, if the aspect is Move or Scale.
    /// </summary>
    public bool IsIdle =>
        (aspect == Aspect.Move && _keys.TrueForAll(key => key.Value == Vector4.Zero))
        || (aspect == Aspect.Scale && _keys.TrueForAll(key => key.Value is { X: 1, Y: 1 }));

    public void Add(float at, Vector4 value, Easing? easing = null)
    {
        // Goes behind keys at the same place, which keeps the list sorted.
        var index = _keys.FindLastIndex(key => key.At <= at) + 1;
        _keys.Insert(index, new Key(at, value, easing));
        _slopes = null;
    }

    public void AddRest(float at, Easing? easing) =>
        Add(at, aspect == Aspect.Scale ? new Vector4(1, 1, 0, 0) : Vector4.Zero, easing);

    public Vector4 At(float part)
    {
        part -= Lag;
        // Part 0.1 with a lag of 0.25 gives -0.15, which wraps to 0.85.
        if (isLoop)
            part -= MathF.Floor(part);
        var next = 0;
        while (next < _keys.Count && _keys[next].At <= part)
            next++;
        if (!isLoop && (next == 0 || next == _keys.Count))
            return _keys[Math.Max(next - 1, 0)].Value;
        // Before the first key or past the last, a loop blends from the last to the first.
        return Between(Wrap(next - 1), Wrap(next), part);
    }

    private Vector4 Between(int from, int to, float part)
    {
        if (aspect.IsStep || from == to)
            return _keys[from].Value;
        var length = Distance(from, to);
        var passed = part - _keys[from].At;
        // Below 0 only across a loop's seam: from a key at 0.8 to one at 0.2, part 0.1 gives -0.7,
        // so 0.3 / 0.4 = 0.75.
        var t = (passed < 0 ? passed + 1 : passed) / length;
        var (start, end) = (_keys[from].Value, _keys[to].Value);
        if (_keys[to].Easing is { } easing)
            return Vector4.Lerp(start, end, easing(t));
        _slopes ??= FindSlopes();
        var rest = 1 - t;
        // Slopes are per clip length, so length scales them to this pair.
        return rest * rest * (1 + 2 * t) * start + t * t * (3 - 2 * t) * end
            + t * rest * length * (rest * _slopes[from] - t * _slopes[to]);
    }

    private Vector4[] FindSlopes()
    {
        var slopes = new Vector4[_keys.Count];
        for (var i = 0; i < slopes.Length; i++)
        {
            if (isLoop || (i > 0 && i < slopes.Length - 1))
                slopes[i] = Slope(Rise(Wrap(i - 1), i), Rise(i, Wrap(i + 1)));
        }
        return slopes;
    }

    private Vector4 Rise(int from, int to) => (_keys[to].Value - _keys[from].Value) / Distance(from, to);

    /// <summary>Flat where the value turns back, so that it never leaves the range of its keys.</summary>
    private static Vector4 Slope(Vector4 before, Vector4 after)
    {
        var slope = Vector4.Zero;
        for (var i = 0; i < 4; i++)
        {
            // The harmonic mean stays near the gentler side: rises of 1 and 3 give 1.5, not 2.
            if (before[i] * after[i] > 0)
                slope[i] = 2 * before[i] * after[i] / (before[i] + after[i]);
        }
        return slope;
    }

    private float Distance(int from, int to)
    {
        var distance = _keys[to].At - _keys[from].At;
        // Keys at one place in a clip that plays once get a tiny distance, so that nothing divides
        // by zero.
        return distance > 0 ? distance : isLoop ? distance + 1 : 1e-6f;
    }

    private int Wrap(int index) => (index + _keys.Count) % _keys.Count;

    private readonly record struct Key(float At, Vector4 Value, Easing? Easing);
}
