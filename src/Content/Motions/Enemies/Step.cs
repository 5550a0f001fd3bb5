using Zorvel.Data;

namespace Zorvel.Content.Motions.Enemies;

/// <summary>What tells one gait on legs from another.</summary>
public sealed record Step
{
    /// <summary>The part of the time that a foot is on the ground.</summary>
    public float Contact { get; init; } = 0.5f;

    /// <summary>How high a foot is lifted.</summary>
    public float Lift { get; init; } = 0.09f;

    /// <summary>How far hips slide to and fro, which makes the steps of short legs longer.</summary>
    public float Reach { get; init; } = 0.1f;

    /// <summary>How deep the body dips at each step.</summary>
    public float Dip { get; init; } = 0.05f;

    /// <summary>How high it leaps while no foot is down.</summary>
    public float Leap { get; init; }

    public float Lean { get; init; }

    /// <summary>How far the body rocks, once in two steps.</summary>
    public float Rock { get; init; }

    public float Arms { get; init; } = 12;

    /// <summary>From 0 to 1: how much one leg is dragged.</summary>
    public float Limp { get; init; }

    /// <summary>The fore legs go together, and the hind legs together.</summary>
    public bool IsBounding { get; init; }

    /// <summary>None for gaits that need no legs.</summary>
    public static Step? Of(Gait gait) => gait switch
    {
        Gait.Shamble => new() { Rock = 6, Limp = 0.7f, Lift = 0.11f, Reach = 0.12f },
        Gait.March => new() { Lean = -2, Rock = 2, Lift = 0.12f, Arms = 16, Reach = 0.11f },
        Gait.Waddle => new() { Rock = 8, Dip = 0.04f, Arms = 10, Reach = 0.12f },
        Gait.Plod => new() { Rock = 5, Dip = 0.08f, Arms = 8, Reach = 0.13f },
        Gait.Skip => new() { Contact = 0.38f, Leap = 0.16f, Dip = 0.07f, Lean = -2, Rock = 4, Arms = 20, Reach = 0.06f },
        Gait.Run => new() { Contact = 0.37f, Leap = 0.1f, Dip = 0.06f, Lean = 6, Rock = 2, Lift = 0.14f, Arms = 18, Reach = 0.05f },
        Gait.Scuttle => new() { Dip = 0.035f, Rock = 3, Lift = 0.1f, Reach = 0.07f },
        Gait.Trot => new() { Contact = 0.45f, Leap = 0.02f, Rock = 3, Lift = 0.1f, Reach = 0.08f },
        Gait.Gallop => new() { Contact = 0.3f, Leap = 0.1f, Dip = 0.04f, Rock = 7, Reach = 0.05f, IsBounding = true },
        _ => null,
    };
}
