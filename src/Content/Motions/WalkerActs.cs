namespace Zorvel.Content.Motions;

/// <summary>All that one kind of enemy on legs does.</summary>
public sealed record WalkerActs
{
    private const string Body = "body";

    /// <summary>Two steps.</summary>
    public required Clip Walk { get; init; }

    /// <summary>The way in units that a second of the walk covers.</summary>
    public required float Stride { get; init; }

    /// <summary>Held up by those before it.</summary>
    public required Clip Press { get; init; }

    /// <summary>Again and again, as long as something is within reach.</summary>
    public required Clip Attack { get; init; }

    public Clip Climb { get; init; } = WalkerMotions.Climb;

    public Clip Wince { get; init; } = WalkerMotions.Wince;

    public required Clip Fall { get; init; }

    /// <summary>The other way to go: the head leaves first.</summary>
    public Clip LoseHead { get; init; } = WalkerMotions.LoseHead;

    /// <summary>Its steps keep up with its speed, and all else with its own temper.</summary>
    public AnimationController Controller => new()
    {
        new AnimationLayer(Body)
        {
            new AnimationState("walk", Walk).Paced("walkSpeed", 1 / Stride)
                .To("attack", 0.1f, When.Is("attack"))
                .To("press", 0.2f, When.Below("walkSpeed", 0.2f)),
            new AnimationState("press", Press).Paced("individMultiplier")
                .To("attack", 0.1f, When.Is("attack"))
                .To("walk", 0.2f, When.Above("walkSpeed", 0.5f)),
            new AnimationState("attack", Attack).Paced("individMultiplier")
                .To("press", 0.2f, When.Not("attack")),
            new AnimationState("fall", Fall),
            new AnimationState("lose head", LoseHead),
        }
        .FromAny("lose head", 0.04f, When.Triggered("death"), When.Equal("deathRandomizer", 0))
        .FromAny("fall", 0.04f, When.Triggered("death")),
        new AnimationLayer("climb")
        {
            new AnimationState("on foot").To("climb", 0.12f, When.Above("velocityY", 0.8f)),
            new AnimationState("climb", Climb).Paced("individMultiplier").To("on foot", 0.2f, When.Below("velocityY", 0.2f)),
        },
        new AnimationLayer("wince", weight: 0.8f)
        {
            new AnimationState("unhurt").To("wince", 0.03f, When.Triggered("damage")),
            new AnimationState("wince", Wince).To("unhurt", 0.06f, When.Over),
        },
    };
}
