namespace Engine;

/// <summary>A drawn curve through keys, in order of time; level beyond its ends. It also serves as an easing: <c>Ease(curve.At)</c>.</summary>
public sealed class Curve(params CurveKey[] keys)
{
    public float Length => keys.Length == 0 ? 0 : keys[^1].Time;

    public float At(float time)
    {
        if (keys.Length == 0)
            return 0;
        var next = 0;
        while (next < keys.Length && keys[next].Time <= time)
            next++;
        return next == 0 ? keys[0].Value
            : next == keys.Length ? keys[^1].Value
            : Between(keys[next - 1], keys[next], time);
    }

    private static float Between(CurveKey from, CurveKey to, float time)
    {
        var length = to.Time - from.Time;
        var t = (time - from.Time) / length;
        var rest = 1 - t;
        return rest * rest * (1 + 2 * t) * from.Value + t * t * (3 - 2 * t) * to.Value
            + t * rest * length * (rest * from.Out - t * to.In);
    }
}
