using System.Collections;

namespace Engine;

/// <summary>
/// A line through keys, written as one expression: <c>new Curve { { 0, 2 }, { 30, 0.5f } }</c>. Between two keys it
/// leaves and arrives with their tangents; without tangents it is straight. Before the first key and after the last it is level.
/// </summary>
public sealed class Curve : IEnumerable<CurveKey>
{
    private readonly List<CurveKey> _keys = [];

    /// <summary>Adds a key; keys sort themselves by time. Tangents are slopes: value per unit of time.</summary>
    public void Add(float time, float value, float? inTangent = null, float? outTangent = null)
    {
        var index = _keys.FindIndex(key => key.Time > time);
        _keys.Insert(index < 0 ? _keys.Count : index, new CurveKey(time, value, inTangent, outTangent));
    }

    /// <summary>The value at a time; 0 without keys.</summary>
    public float At(float time)
    {
        if (_keys.Count == 0)
            return 0;
        var next = 0;
        while (next < _keys.Count && _keys[next].Time <= time)
            next++;
        if (next == 0)
            return _keys[0].Value;
        return next == _keys.Count ? _keys[^1].Value : Between(_keys[next - 1], _keys[next], time);
    }

    public IEnumerator<CurveKey> GetEnumerator() => _keys.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private static float Between(CurveKey from, CurveKey to, float time)
    {
        var length = to.Time - from.Time;
        var straight = (to.Value - from.Value) / length;
        var (leave, arrive) = (from.OutTangent ?? straight, to.InTangent ?? straight);
        // An infinite tangent makes a step.
        if (float.IsInfinity(leave) || float.IsInfinity(arrive))
            return from.Value;
        var t = (time - from.Time) / length;
        var (t2, t3) = (t * t, t * t * t);
        return (2 * t3 - 3 * t2 + 1) * from.Value + (t3 - 2 * t2 + t) * length * leave
            + (3 * t2 - 2 * t3) * to.Value + (t3 - t2) * length * arrive;
    }
}

/// <summary>A point of a <see cref="Curve"/> and the slopes with which the line comes and goes, if it is not straight.</summary>
public readonly record struct CurveKey(float Time, float Value, float? InTangent = null, float? OutTangent = null);
