using System.Numerics;

namespace Engine;

/// <summary>One spark, puff or splinter, in the space that carries it.</summary>
internal struct Particle
{
    public Vector2 Position;
    public Vector2 Velocity;
    public float Age;
    public float Life;
    public float Size;
    public float Turn;
    public float Spin;
    public int Sprite;
    public Color Color;

    public readonly float Progress => Age / Life;
}
