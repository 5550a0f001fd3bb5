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
