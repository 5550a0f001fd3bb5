using System.Numerics;

namespace Engine;

/// <summary>
/// Sparks, smoke, splinters: many small sprites that are born, fly and fade. An effect is a tree of such systems
/// that play together. Lengths are units of the node, angles degrees, times seconds.
/// </summary>
public sealed partial class ParticleSystem : Component, IDrawable
{
    /// <summary>Each particle takes one of these by chance.</summary>
    public List<Sprite> Sprites { get; set; } = [];

    /// <summary>Each particle goes through all sprites during its life instead.</summary>
    public bool PlaysSprites { get; set; }

    public int Order { get; set; }

    public Material? Material { get; set; }

    // When particles are born

    /// <summary>Plays on while the game is paused.</summary>
    public bool IsRealTime { get; set; }

    /// <summary>Begins by itself whenever the node is activated.</summary>
    public bool StartsItself { get; set; } = true;

    /// <summary>Nothing comes for so long after the start.</summary>
    public float Delay { get; set; }

    /// <summary>How long particles are born.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>Begins anew after its duration until it is stopped.</summary>
    public bool Loops { get; set; }

    /// <summary>How many come at once at the start.</summary>
    public Spread Burst { get; set; }

    /// <summary>How many come in a second.</summary>
    public float Rate { get; set; }

    /// <summary>How many come for each unit that the node moves.</summary>
    public float RatePerUnit { get; set; }

    /// <summary>Switches births off while the system plays on.</summary>
    public bool Emits { get; set; } = true;

    /// <summary>No more than so many live at a time.</summary>
    public int Most { get; set; } = 500;

    // How a particle begins

    public EmissionShape Shape { get; set; } = EmissionShape.Point;

    public Spread Life { get; set; } = 1;

    public Spread Speed { get; set; } = 1;

    /// <summary>1 shows the sprite as large as it was drawn.</summary>
    public Spread Size { get; set; } = 1;

    public Spread Turn { get; set; }

    public Color Color { get; set; } = Color.White;

    // What happens to it

    public Curve? SizeOverLife { get; set; }

    public Gradient? ColorOverLife { get; set; }

    /// <summary>Degrees a second.</summary>
    public Spread Spin { get; set; }

    /// <summary>The sprite's right side points where the particle flies.</summary>
    public bool FacesFlight { get; set; }

    /// <summary>Pulls down in the world, in units a second squared; lifts when negative.</summary>
    public float Gravity { get; set; }

    /// <summary>The part of the speed that the air takes in a second, roughly.</summary>
    public float Drag { get; set; }

    public ParticleCollision? Collision { get; set; }

    /// <summary>Living particles stay in the world when the node moves on, as smoke does.</summary>
    public bool StaysInWorld { get; set => ChangeSpace(() => field = value); }

    /// <summary>Another node that carries the living particles along.</summary>
    public Node? Carrier { get; set => ChangeSpace(() => field = value); }

    /// <summary>Belongs to the scenery: how much of it flies must change nothing else.</summary>
    public bool IsScenery { get; init; }

    /// <summary>Tells once a frame for each node that was hit, and where.</summary>
    public event Action<Node, IReadOnlyList<Vector2>>? Collided;
}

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

/// <summary>What particles fly against and what becomes of them there.</summary>
public sealed record ParticleCollision(ContactFilter Filter)
{
    /// <summary>The part of the speed with which a particle springs up from the ground; at 0 it ends there.</summary>
    public float Bounce { get; init; }
}
