using System.Numerics;

namespace Engine;

/// <summary>Angles in degrees, counter-clockwise from the right.</summary>
public static class Angles
{
    public const float ToRadians = MathF.PI / 180;
    public const float ToDegrees = 180 / MathF.PI;

    public static Vector2 Direction(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * ToRadians);
        return new Vector2(cos, sin);
    }

    public static float Of(Vector2 direction) => MathF.Atan2(direction.Y, direction.X) * ToDegrees;

    /// <summary>The same angle from 0 up to 360.</summary>
    public static float Positive(float degrees)
    {
        degrees %= 360;
        return degrees < 0 ? degrees + 360 : degrees;
    }

    /// <summary>The shortest way from one angle to another, from −180 to 180.</summary>
    public static float Between(float from, float to)
    {
        var turn = Positive(to - from);
        return turn > 180 ? turn - 360 : turn;
    }

    /// <summary>Turns the short way by at most so many degrees.</summary>
    public static float TurnTowards(float from, float to, float most)
    {
        var turn = Between(from, to);
        return MathF.Abs(turn) <= most ? to : from + MathF.CopySign(most, turn);
    }

    /// <summary>Turns the short way by a part of it.</summary>
    public static float Blend(float from, float to, float part) => from + Between(from, to) * Math.Clamp(part, 0, 1);
}
