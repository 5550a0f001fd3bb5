using System.Numerics;

namespace Engine;

/// <summary>Where particles are born around their node, and which way they fly off.</summary>
public readonly record struct EmissionShape
{
    private readonly Vector2 _size;
    private readonly float _direction;
    private readonly float _angle;
    private readonly Kind _kind;

    private EmissionShape(Kind kind, Vector2 size, float direction, float angle) =>
        (_kind, _size, _direction, _angle) = (kind, size, direction, angle);

    private enum Kind
    {
        Jet,
        Disc,
        Ring,
        Box,
    }

    /// <summary>From one point to all sides.</summary>
    public static EmissionShape Point => Jet(0, 360);

    /// <summary>Towards a direction in degrees, fanned out over an angle, from a mouth of some width.</summary>
    public static EmissionShape Jet(float direction, float angle = 0, float width = 0) =>
        new(Kind.Jet, new Vector2(0, width), direction, angle);

    /// <summary>Anywhere inside a circle, away from its centre.</summary>
    public static EmissionShape Disc(float radius) => new(Kind.Disc, new Vector2(radius), 0, 0);

    /// <summary>On the edge of a circle, away from its centre.</summary>
    public static EmissionShape Ring(float radius) => new(Kind.Ring, new Vector2(radius), 0, 0);

    /// <summary>Anywhere inside a rectangle, all the same way.</summary>
    public static EmissionShape Box(float width, float height, float direction = 90, float angle = 0) =>
        new(Kind.Box, new Vector2(width, height), direction, angle);

    internal (Vector2 Place, Vector2 Direction) Pick(Randomness random)
    {
        switch (_kind)
        {
            case Kind.Disc or Kind.Ring:
                var away = Angles.Direction(random.Range(0f, 360));
                var distance = _kind == Kind.Ring ? 1 : MathF.Sqrt(random.Value);
                return (away * _size.X * distance, away);
            case Kind.Box:
                return (new Vector2(random.Range(-0.5f, 0.5f), random.Range(-0.5f, 0.5f)) * _size, Fly(random));
            default:
                return (Angles.Direction(_direction + 90) * random.Range(-0.5f, 0.5f) * _size.Y, Fly(random));
        }
    }

    private Vector2 Fly(Randomness random) => Angles.Direction(_direction + random.Range(-0.5f, 0.5f) * _angle);
}
