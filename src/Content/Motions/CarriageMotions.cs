/*
 * Holds the carriage's clips and the controller that picks between them by trigger. The engine
 * loop is the resting state: dip, rise and rock play once and return to it when over, while slump
 * has no such way back. The clips work on two parts, the carriage and its pipes, with times as
 * fractions of the clip's length.
 */
using Zorvel.Content.Scenery;

namespace Zorvel.Content.Motions;

/// <summary>How the tower's carriage trembles, dips under what lands on it, and slumps when the hero falls.</summary>
public static class CarriageMotions
{
    private const string Carriage = "Carriage";
    private const string Pipes = "pipes";

    private static readonly Clip Engine = Clip.Loop("engine", 0.36f)
        .Move(Carriage, (0, 0, 0), (0.5f, 0, 0.012f))
        .Turn(Pipes, (0, -1.2f), (0.5f, 1.2f))
        .Scale(Pipes, (0, 1, 1), (0.5f, 1.02f, 0.97f));

    /// <summary>The springs give way and come back.</summary>
    private static readonly Clip Dip = Clip.Once("dip", 0.7f)
        .Move(Carriage, (0, 0, 0), (0.3f, 0, 0), (0.42f, 0, -0.09f), (0.6f, 0, 0.035f), (0.8f, 0, -0.012f), (1, 0, 0))
        .Turn(Pipes, (0, 0), (0.42f, 7), (0.62f, -4), (0.82f, 2), (1, 0));

    private static readonly Clip Rise = Clip.Once("rise", 0.5f)
        .Move(Carriage, (0, 0, 0), (0.25f, 0, 0.07f), (0.55f, 0, -0.03f), (1, 0, 0))
        .Turn(Pipes, (0, 0), (0.25f, -5), (0.6f, 3), (1, 0));

    /// <summary>
    /// The swings die away, 2.2, -1.3, 0.6 and 0 degrees, and the pipes peak a little later and
    /// wider than the carriage. Both end at 0, so the return to the engine loop starts from a level
    /// carriage.
    /// </summary>
    private static readonly Clip Rock = Clip.Once("rock", 0.55f)
        .Turn(Carriage, (0, 0), (0.2f, 2.2f), (0.5f, -1.3f), (0.75f, 0.6f), (1, 0))
        .Turn(Pipes, (0, 0), (0.25f, 8), (0.55f, -5), (0.8f, 2), (1, 0));

    /// <summary>
    /// Calls take a fraction, so Breath in seconds is divided by the clip's length; it has to be no
    /// longer than OnCarriage to fall inside the clip. The carriage holds still until 0.36, and the
    /// burst comes at the very end.
    /// </summary>
    private static readonly Clip Slump = Clip.Once("slump", HeroFall.OnCarriage)
        .Call(HeroFall.Breath / HeroFall.OnCarriage, nameof(TowerCollapse.FallApart))
        .Call(1, nameof(TowerCollapse.BurstCarriage))
        .Turn(Carriage, (0, 0), (0.36f, 0), (0.55f, -3.5f), (0.7f, 2.5f), (0.8f, -3), (0.9f, 3), (1, 0))
        .Turn(Pipes, (0, 0), (0.36f, 0), (0.6f, -16), (0.8f, 10), (1, -12));

    public static readonly AnimationController Controller = new()
    {
        new AnimationLayer("base")
        {
            // Only this state has a transition on "damage", so rock is entered from the running
            // engine and not from a dip or a rise. The triggers under FromAny can cut in from
            // other states.
            new AnimationState("engine", Engine).To("rock", 0.05f, When.Triggered("damage")),
            new AnimationState("dip", Dip).To("engine", 0.1f, When.Over),
            new AnimationState("rise", Rise).To("engine", 0.1f, When.Over),
            new AnimationState("rock", Rock).To("engine", 0.1f, When.Over),
            new AnimationState("slump", Slump),
        }
        .FromAny("slump", 0.05f, When.Triggered("death"))
        .FromAny("dip", 0.05f, When.Triggered("addBlock"))
        .FromAny("rise", 0.05f, When.Triggered("removeMenuBlock"))
        .FromAny("dip", 0.05f, When.Triggered("removeGameBlock")),
    };
}
