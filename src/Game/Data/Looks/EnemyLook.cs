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
