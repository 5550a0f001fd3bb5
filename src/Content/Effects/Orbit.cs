using System.Numerics;

namespace Zorvel.Content.Effects;

/// <summary>Lets things run round its node on a lying ellipse; they are larger on its near side.</summary>
public sealed class Orbit : Component, IUpdate
{
    private const float TurnsPerSecond = 1.3f;
    private const float Depth = 0.25f;

    public required IReadOnlyList<Node> Satellites { get; init; }

    public required Vector2 Radii { get; init; }

    public void Update()
    {
        for (var i = 0; i < Satellites.Count; i++)
        {
            var turns = World.Clock.Time * TurnsPerSecond + (float)i / Satellites.Count;
            var (sin, cos) = MathF.SinCos(turns * MathF.Tau);
            Satellites[i].LocalPosition = new Vector2(cos, sin) * Radii;
            Satellites[i].LocalScale = new Vector2(1 - sin * Depth);
            Satellites[i].LocalRotation = Angles.Positive(turns * 180);
        }
    }
}
