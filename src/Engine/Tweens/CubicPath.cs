using System.Numerics;

namespace Engine;

/// <summary>Curves joined end to end, to be followed at constant speed.</summary>
public sealed class CubicPath(Vector2 start)
{
    private const int Steps = 24;

    private readonly List<Vector2> _points = [start];
    private readonly List<float> _distances = [0];
    private Vector2 _end = start;

    public float Length => _distances[^1];

    /// <summary>A curve that leaves towards the first control point and arrives from the second.</summary>
    public CubicPath Curve(Vector2 firstControl, Vector2 secondControl, Vector2 end)
    {
        var from = _end;
        _points.EnsureCapacity(_points.Count + Steps);
        _distances.EnsureCapacity(_points.Count + Steps);
        for (var i = 1; i <= Steps; i++)
        {
            var t = i / (float)Steps;
            var rest = 1 - t;
            AddPoint(rest * rest * rest * from + 3 * rest * rest * t * firstControl
                + 3 * rest * t * t * secondControl + t * t * t * end);
        }
        _end = end;
        return this;
    }

    public CubicPath Line(Vector2 end)
    {
        AddPoint(end);
        _end = end;
        return this;
    }

    /// <summary>The point after a part of the whole way.</summary>
    public Vector2 At(float part)
    {
        var distance = Math.Clamp(part, 0, 1) * Length;
        var after = _distances.BinarySearch(distance);
        if (after >= 0)
            return _points[after];
        after = Math.Min(~after, _points.Count - 1);
        var before = after - 1;
        return Vector2.Lerp(_points[before], _points[after],
            (distance - _distances[before]) / (_distances[after] - _distances[before]));
    }

    private void AddPoint(Vector2 point)
    {
        _distances.Add(Length + Vector2.Distance(_points[^1], point));
        _points.Add(point);
    }
}
