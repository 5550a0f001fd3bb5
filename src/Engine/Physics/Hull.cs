/*
 * Turns a box, circle or capsule into world-space points plus a radius, then answers overlap and
 * ray questions on that one form. A Set method has to run first: it writes the points and has
 * Finish derive the count, radius and bounds that the tests read. The point array is reused, so a
 * hull holds just its latest shape, and a span taken from Points changes with the next Set.
 */
using System.Numerics;

namespace Engine;

/// <summary>
/// The shape of a collider in the world: a point, a line or a box, with round corners if its radius is above 0.
/// </summary>
internal sealed class Hull
{
    private readonly Vector2[] _points = new Vector2[4];
    private int _count;

    public ReadOnlySpan<Vector2> Points => _points.AsSpan(0, _count);

    public float Radius { get; private set; }

    public Bounds Bounds { get; private set; }

    /// <summary>An upright box fills its bounds, which makes its tests short.</summary>
    private bool IsBounds { get; set; }

    /// <summary>
    /// A collider thinner than this on either axis gets no solid, though queries can still find it.
    /// </summary>
    public bool HasArea => Bounds.Extents.X > 1e-3f && Bounds.Extents.Y > 1e-3f;

    public void SetBox(Vector2 center, Vector2 size, in Matrix3x2 toWorld)
    {
        var half = size / 2;
        _points[0] = Vector2.Transform(center - half, toWorld);
        _points[1] = Vector2.Transform(center + half with { Y = -half.Y }, toWorld);
        _points[2] = Vector2.Transform(center + half, toWorld);
        _points[3] = Vector2.Transform(center + half with { X = -half.X }, toWorld);
        Finish(4, 0);
        // Has to come after Finish, which clears the flag. A box turned by 90 degrees also fills
        // its bounds, but takes the general path.
        IsBounds = toWorld is { M12: 0, M21: 0 };
    }

    public void SetCircle(Vector2 center, float radius, in Matrix3x2 toWorld)
    {
        _points[0] = Vector2.Transform(center, toWorld);
        // The larger scale wins, so the shape stays round: radius 0.5 at scale 2 by 3 becomes 1.5.
        Finish(1, radius * MathF.Max(LengthOfX(toWorld), LengthOfY(toWorld)));
    }

    /// <summary>A capsule lies or stands; as long as it is wide, it is a circle.</summary>
    public void SetCapsule(Vector2 center, Vector2 size, bool lies, in Matrix3x2 toWorld)
    {
        size *= new Vector2(LengthOfX(toWorld), LengthOfY(toWorld));
        var (length, width) = lies ? (size.X, size.Y) : (size.Y, size.X);
        var axis = Vector2.TransformNormal(lies ? Vector2.UnitX : Vector2.UnitY, toWorld);
        // Standing, unscaled, size 1 by 2: length 2 and width 1 give an axis of 0.5, so the points
        // lie 0.5 above and below the middle with radius 0.5. If it is wider than long, both
        // points fall together. A node scaled to 0 has no axis, and normalizing that would give
        // NaN.
        if (axis != Vector2.Zero)
            axis = Vector2.Normalize(axis) * MathF.Max(0, (length - width) / 2);
        var middle = Vector2.Transform(center, toWorld);
        _points[0] = middle - axis;
        _points[1] = middle + axis;
        Finish(2, width / 2);
    }

    public bool Overlaps(Hull other)
    {
        if (!Bounds.Overlaps(other.Bounds))
            return false;
        if (IsBounds && other.IsBounds)
            return true;
        // A shape wholly inside a box may have no edge near the box's edges, so the loop below
        // would miss it; one point of each is enough to tell.
        if (Contains(other._points[0]) || other.Contains(_points[0]))
            return true;
        var reach = Radius + other.Radius;
        for (var i = 0; i < EdgeCount; i++)
        {
            for (var j = 0; j < other.EdgeCount; j++)
            {
                if (Lines.DistanceSquared(_points[i], EndOf(i), other._points[j], other.EndOf(j)) <= reach * reach)
                    return true;
            }
        }
        return false;
    }

    /// <summary>The way along a ray of length 1 to this shape: 0 from inside, none if it misses.</summary>
    public float? Meet(Vector2 origin, Vector2 direction)
    {
        if (Contains(origin) || IsNear(origin))
            return 0;
        var nearest = float.PositiveInfinity;
        for (var i = 0; i < EdgeCount; i++)
        {
            var (start, end) = (_points[i], EndOf(i));
            if (Radius > 0)
                nearest = MathF.Min(nearest, Lines.MeetCircle(origin, direction, start, Radius));
            // A circle's one edge has no length, and normalizing it would give NaN.
            if (start == end)
                continue;
            var side = Vector2.Normalize(new Vector2(start.Y - end.Y, end.X - start.X)) * Radius;
            nearest = MathF.Min(nearest, Lines.MeetLine(origin, direction, start + side, end + side));
            nearest = MathF.Min(nearest, Lines.MeetLine(origin, direction, start - side, end - side));
            if (Radius > 0)
                nearest = MathF.Min(nearest, Lines.MeetCircle(origin, direction, end, Radius));
        }
        return float.IsFinite(nearest) ? nearest : null;
    }

    /// <summary>
    /// A capsule's second edge would be its first one backwards; a circle's edge runs from its
    /// point to itself.
    /// </summary>
    private int EdgeCount => _count == 2 ? 1 : _count;

    private Vector2 EndOf(int edge) => _points[edge + 1 == _count ? 0 : edge + 1];

    private bool Contains(Vector2 point)
    {
        if (_count < 3)
            return false;
        var (left, right) = (false, false);
        for (var i = 0; i < _count; i++)
        {
            var side = Lines.Cross(EndOf(i) - _points[i], point - _points[i]);
            left |= side > 0;
            right |= side < 0;
        }
        // An inner point lies on the same side of all edges; accepting either side lets mirrored
        // boxes work too. A box without area contains nothing.
        return left != right;
    }

    private bool IsNear(Vector2 point) =>
        Radius > 0 && Lines.DistanceSquared(_points[0], _points[_count - 1], point) <= Radius * Radius;

    private void Finish(int count, float radius)
    {
        _count = count;
        Radius = radius;
        IsBounds = false;
        var (min, max) = (_points[0], _points[0]);
        for (var i = 1; i < count; i++)
        {
            min = Vector2.Min(min, _points[i]);
            max = Vector2.Max(max, _points[i]);
        }
        Bounds = new Bounds(min - new Vector2(radius), max + new Vector2(radius));
    }

    private static float LengthOfX(in Matrix3x2 matrix) => new Vector2(matrix.M11, matrix.M12).Length();

    private static float LengthOfY(in Matrix3x2 matrix) => new Vector2(matrix.M21, matrix.M22).Length();
}
