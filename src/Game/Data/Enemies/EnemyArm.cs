namespace Zorvel.Data;

/// <summary>What a look fights with. Lengths are world units.</summary>
public sealed record EnemyArm
{
    /// <summary>The world and the drawing in it, such as farm/hen.</summary>
    public required string Look { get; init; }

    public ArmType Type { get; init; }

    /// <summary>How far before its body the tower must be for it to attack; as a bite, over the carriage to the hero on it.</summary>
    public float Reach { get; init; } = 0.9f;

    /// <summary>Of a shot; 0 throws it in an arc.</summary>
    public float Speed { get; init; }

    /// <summary>The shots of a salvo, or the enemies that come out of it.</summary>
    public int Count { get; init; }

    /// <summary>How long a beam burns, or a salvo or a brood takes.</summary>
    public float Seconds { get; init; }

    /// <summary>Seconds between two beams.</summary>
    public float Rest { get; init; }

    /// <summary>The drawing that jumps out where it hits.</summary>
    public string Splash { get; init; } = "";

    /// <summary>The drawing of what flies about there.</summary>
    public string Bits { get; init; } = "";

    public IReadOnlySet<ArmTrait> Traits { get; init; } = new HashSet<ArmTrait>();

    public SoundType SpawnSound { get; init; }

    public bool Has(ArmTrait trait) => Traits.Contains(trait);

    /// <summary>The drawing beside the look's own that shows its "shot", "beam" or "rope".</summary>
    public string DrawingOf(string thing) => $"worlds/{Look.Replace("/", $"/{thing}-")}";
}

/// <summary>How a look hurts the tower.</summary>
public enum ArmType
{
    /// <summary>By touch, for as long as that lasts.</summary>
    Bite,

    /// <summary>The same, after a run in a cloud of dust.</summary>
    Ram,
    Shot,
    Salvo,

    /// <summary>A cloud that hurts all it reaches at its own height.</summary>
    Breath,

    /// <summary>Lets others out.</summary>
    Brood,
    Laser,
    PowerLaser,
    Medusa,
    Burst,
}

/// <summary>What else is special about a look in a fight.</summary>
public enum ArmTrait
{
    /// <summary>It stays where it first attacks.</summary>
    Stays,

    /// <summary>Nothing lifts it off the road.</summary>
    Grounded,

    /// <summary>It climbs onto others of its kind and attacks from there.</summary>
    Stacks,

    /// <summary>The tower stands between its far and its near legs.</summary>
    Wide,

    /// <summary>Its part "shield" takes a share of the hits until it breaks.</summary>
    Shield,

    /// <summary>Its part "lift" can be shot off.</summary>
    Lift,

    /// <summary>It hangs from above.</summary>
    Rope,

    /// <summary>Others jump out of it when it dies.</summary>
    Litter,

    /// <summary>It swells from nothing where it appears before it goes anywhere.</summary>
    Grows,

    /// <summary>Its reach turns with the weapon in its front hand, and each stops at another distance.</summary>
    Swings,

    /// <summary>Its shots turn in the air.</summary>
    Spins,

    /// <summary>Its shots burst and hurt all round them.</summary>
    Blows,
}
