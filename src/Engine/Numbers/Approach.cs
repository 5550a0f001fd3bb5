using System.Numerics;

namespace Engine;

/// <summary>Ways to come nearer to a value from frame to frame.</summary>
public static class Approach
{
    /// <summary>A straight step of at most so much, which never goes past the target.</summary>
    public static float Towards(float from, float to, float most) =>
        MathF.Abs(to - from) <= most ? to : from + MathF.CopySign(most, to - from);

    /// <summary>A straight step of at most so much, which never goes past the target.</summary>
    public static Vector2 Towards(Vector2 from, Vector2 to, float most)
    {
        var way = to - from;
        var distance = way.Length();
        return distance <= most ? to : from + way * (most / distance);
    }

    /// <summary>Follows a target like a spring that never swings; the velocity may be that of something else.</summary>
    /// <param name="time">About how many seconds it takes to get there.</param>
    public static float Smoothly(float from, float to, ref float velocity, float time, float delta)
    {
        var wide = new Vector2(velocity, 0);
        var place = Smoothly(new Vector2(from, 0), new Vector2(to, 0), ref wide, time, delta);
        velocity = wide.X;
        return place.X;
    }

    /// <inheritdoc cref="Smoothly(float, float, ref float, float, float)"/>
    public static Vector2 Smoothly(Vector2 from, Vector2 to, ref Vector2 velocity, float time, float delta)
    {
        if (delta <= 0)
            return from;
        var stiffness = 2 / MathF.Max(time, 1e-4f);
        var rest = MathF.Exp(-stiffness * delta);
        var change = from - to;
        var push = (velocity + stiffness * change) * delta;
        var place = to + (change + push) * rest;
        if (Vector2.Dot(to - from, place - to) > 0)
        {
            velocity = Vector2.Zero;
            return to;
        }
        velocity = (velocity - stiffness * push) * rest;
        return place;
    }

    /// <summary>Follows a target like a spring that swings past it and settles, however much time a frame takes.</summary>
    public static float Springily(float from, float to, ref float velocity, float stiffness, float damping, float delta)
    {
        var wide = new Vector2(velocity, 0);
        var place = Springily(new Vector2(from, 0), new Vector2(to, 0), ref wide, stiffness, damping, delta);
        velocity = wide.X;
        return place.X;
    }

    /// <inheritdoc cref="Springily(float, float, ref float, float, float, float)"/>
    public static Vector2 Springily(Vector2 from, Vector2 to, ref Vector2 velocity, float stiffness, float damping, float delta)
    {
        var steps = 1 + (int)(delta / Clock.FrameLength - 0.01f);
        for (var i = 0; i < steps; i++)
        {
            velocity += ((to - from) * stiffness - velocity * damping) * (delta / steps);
            from += velocity * (delta / steps);
        }
        return from;
    }
}
