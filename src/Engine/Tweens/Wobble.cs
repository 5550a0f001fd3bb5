using System.Numerics;

namespace Engine;

/// <summary>Courses that leave a value and come back to it.</summary>
internal static class Wobble
{
    /// <summary>Swings out and back, ever less; the elasticity is how far it swings to the other side.</summary>
    public static float Punch(float part, int vibrations, float elasticity)
    {
        var swing = MathF.Sin(part * vibrations * MathF.Tau) * (1 - part * part);
        return part >= 1 ? 0 : swing < 0 ? swing * elasticity : swing;
    }

    /// <summary>
    /// Points to rush between, the first and last of them at rest: each lies opposite to the one before, turned
    /// aside by up to the randomness in degrees.
    /// </summary>
    public static Vector2[] Shake(Randomness random, float seconds, int vibrato, float randomness, bool fadeOut)
    {
        var points = new Vector2[Math.Max((int)(vibrato * seconds), 2) + 1];
        var angle = random.Range(0f, 360f);
        for (var i = 1; i < points.Length - 1; i++)
        {
            var strength = fadeOut ? 1 - (i - 1f) / (points.Length - 1) : 1;
            points[i] = Angles.Direction(angle) * strength;
            angle += 180 + random.Range(-randomness, randomness);
        }
        return points;
    }

    public static Vector2 Between(Vector2[] points, float part)
    {
        var place = Math.Clamp(part, 0, 1) * (points.Length - 1);
        var index = Math.Min((int)place, points.Length - 2);
        return Vector2.Lerp(points[index], points[index + 1], Ease.InOutSine(place - index));
    }
}
