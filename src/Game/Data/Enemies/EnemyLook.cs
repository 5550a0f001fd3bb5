using System.Numerics;

namespace Zorvel.Data;

/// <summary>What makes a drawing live as an enemy. Degrees are clockwise and shifts in pixels, as in the drawings.</summary>
public sealed record EnemyLook
{
    /// <summary>The world and the drawing in it, such as farm/pig.</summary>
    public required string Name { get; init; }

    public string Drawing => $"worlds/{Name}";

    public Gait Gait { get; init; }

    /// <summary>How one that flies goes on when it has lost what carried it.</summary>
    public Gait? OnFoot { get; init; }

    /// <summary>How far legs, or wings, swing to either side.</summary>
    public float Swing { get; init; }

    /// <summary>The seconds of a wing beat, or of a bob in the air.</summary>
    public float Tempo { get; init; }

    /// <summary>Loose parts, and by how much they follow the body; with 0 a part is left as drawn.</summary>
    public IReadOnlyDictionary<string, float> Sways { get; init; } = new Dictionary<string, float>();

    /// <summary>Parts that move whatever the enemy does.</summary>
    public IReadOnlyDictionary<string, Fidget> Lives { get; init; } = new Dictionary<string, Fidget>();

    public AttackWay Attack { get; init; }

    /// <summary>The seconds from one attack to the next.</summary>
    public float Beat { get; init; }

    public IReadOnlyList<LimbStroke> Limbs { get; init; } = [];

    /// <summary>The part that is thrown or fired, that opens or that swells, if there is one.</summary>
    public string Prop { get; init; } = "";

    public FallWay Fall { get; init; }

    /// <summary>What comes off when it falls; a head only now and then.</summary>
    public IReadOnlyList<string> Loses { get; init; } = [];

    /// <summary>The name of the effect that it bursts into.</summary>
    public required string DeathEffect { get; init; }

    public float Mass { get; init; }

    /// <summary>Heard as long as one of its kind lives.</summary>
    public SoundType Voice { get; init; }

    public SoundType AttackSound { get; init; }

    public SoundType DeathSound { get; init; }

    /// <summary>The drawings that it wears in a level of its world's first round.</summary>
    public IReadOnlyList<string> Colours { get; init; } = [];

    /// <summary>Those for the levels that ask for other colours.</summary>
    public IReadOnlyList<string> OtherColours { get; init; } = [];

    public bool Flies => Gait is Gait.Hover or Gait.Flap or Gait.Hang;

    /// <summary>It goes on legs, at once or when it has landed.</summary>
    public bool Steps => (OnFoot ?? Gait) is >= Gait.Shamble and <= Gait.Gallop;
}

/// <summary>How an enemy gets along; those on legs come first.</summary>
public enum Gait
{
    /// <summary>Lurches, and drags a leg.</summary>
    Shamble,
    March,
    Waddle,
    Plod,
    Skip,
    Run,
    Scuttle,
    Trot,
    Gallop,
    Hop,
    Crawl,
    Slide,
    Roll,
    Hover,
    Flap,
    Hang,
}

/// <summary>What a part of a figure does by itself.</summary>
public enum Fidget
{
    Spin,

    /// <summary>Turns about its upright axis, as a propeller.</summary>
    Twirl,

    /// <summary>Turns about its level axis, as the key of a toy.</summary>
    Wind,
    Flicker,
    Pulse,
    Bob,
}

/// <summary>What an enemy is seen to do when it attacks.</summary>
public enum AttackWay
{
    Bite,
    Swing,

    /// <summary>With its head, or with all that it carries.</summary>
    Ram,
    Drill,
    Throw,
    Shoot,

    /// <summary>Lets something go in passing.</summary>
    Drop,

    /// <summary>Opens a door and lets others out.</summary>
    Release,

    /// <summary>Gathers itself for a short flash.</summary>
    Zap,

    /// <summary>Braces itself against a lasting beam.</summary>
    Beam,
    Burst,
}

/// <summary>What one part does in an attack: its turn when wound up, and its turn and shift at the blow.</summary>
public sealed record LimbStroke(string Part, float WindUp, float Blow, Vector2 Shift);

/// <summary>How an enemy goes.</summary>
public enum FallWay
{
    Back,
    Nose,

    /// <summary>Right over, with its legs in the air.</summary>
    Flip,

    /// <summary>Tumbles out of the air.</summary>
    Crash,

    /// <summary>Sinks where it is.</summary>
    Slump,

    /// <summary>Whizzes off like a balloon that is let go.</summary>
    Deflate,
}
