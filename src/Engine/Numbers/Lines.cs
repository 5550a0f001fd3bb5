/*
 * Works out distances and ray hits from bare vectors, without state. Distances come squared; ray
 * hits come as plain lengths, with infinity for a miss.
 */
using System.Numerics;

namespace Engine;

/// <summary>Distances and meetings of points, lines and rays.</summary>
internal static class Lines
{
    public static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    /// <summary>From a point to a line between two ends.</summary>
    public static float DistanceSquared(Vector2 start, Vector2 end, Vector2 point)
    {
        var line = end - start;
        var length = line.LengthSquared();
        // Clamping keeps the nearest point between the ends: from (0, 0) to (4, 0), the point (6,
        // 3) gives 24 / 16, cut to 1, and so 13. A line without length counts as its start.
        var part = length == 0 ? 0 : Math.Clamp(Vector2.Dot(point - start, line) / length, 0, 1);
        return Vector2.DistanceSquared(start + line * part, point);
    }

    /// <summary>Between two lines; 0 if they cross.</summary>
    public static float DistanceSquared(Vector2 startA, Vector2 endA, Vector2 startB, Vector2 endB)
    {
        // Each line must have the other's ends strictly on opposite sides; a mere touch gives 0
        // here and is left to the end distances below.
        if (Cross(endA - startA, startB - startA) * Cross(endA - startA, endB - startA) < 0 &&
            Cross(endB - startB, startA - startB) * Cross(endB - startB, endA - startB) < 0)
            return 0;
        return MathF.Min(
            MathF.Min(DistanceSquared(startA, endA, startB), DistanceSquared(startA, endA, endB)),
            MathF.Min(DistanceSquared(startB, endB, startA), DistanceSquared(startB, endB, endA)));
    }

    /// <summary>How far along a ray of length 1 a line lies; infinity if the ray misses it.</summary>
    public static float MeetLine(Vector2 origin, Vector2 direction, Vector2 start, Vector2 end)
    {
        var line = end - start;
        var slope = Cross(direction, line);
        if (slope == 0)
            return float.PositiveInfinity;
        // Solves origin + direction * distance = start + line * part.
        var distance = Cross(start - origin, line) / slope;
        var part = Cross(start - origin, direction) / slope;
        return distance >= 0 && part is >= 0 and <= 1 ? distance : float.PositiveInfinity;
    }

    public static float MeetCircle(Vector2 origin, Vector2 direction, Vector2 center, float radius)
    {
        var way = Vector2.Dot(center - origin, direction);
        // Half the chord, squared: from (0, 0) along (1, 0), center (5, 3) and radius 5 give 25 -
        // 9 = 16, so the hit is at 5 - 4 = 1.
        var depth = radius * radius - Vector2.DistanceSquared(origin + direction * way, center);
        if (depth < 0)
            return float.PositiveInfinity;
        var distance = way - MathF.Sqrt(depth);
        return distance >= 0 ? distance : float.PositiveInfinity;
    }
}
