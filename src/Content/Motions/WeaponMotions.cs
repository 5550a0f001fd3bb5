/*
 * Holds the clips that move weapons, their shots and their beams, and the controllers that choose
 * between them. Key times are fractions of a clip's length. The public clips can be played on
 * their own, while the private ones are reached only through the controllers below them. Most
 * controllers come from Bursts, which pairs a calm clip with a wild one and switches on the
 * "attack" flag; the saw, the rocket launcher and the machine gun have their own.
 */
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Motions;

/// <summary>How weapons tremble, kick and crackle.</summary>
public static class WeaponMotions
{
    /// <summary>
    /// The node that takes the kick in clips of several weapons; a weapon without a node of this
    /// name would not show it.
    /// </summary>
    private const string Sway = "Sway";

    /// <summary>The saw is thrown back by what it cuts.</summary>
    public static readonly Clip Bite = Clip.Once("bite", 0.12f)
        .Move(Sway, (0, 0, 0), (0.2f, -0.05f, 0.03f), (0.45f, 0.025f, -0.03f), (0.7f, -0.02f, 0.015f), (1, 0, 0));

    /// <summary>One shot: the gun kicks, and the next barrels come up.</summary>
    public static readonly Clip Recoil = Clip.Once("recoil", 0.09f)
        .Move(Sway, (0, 0, 0), (0.25f, -0.09f, 0.01f, Ease.OutQuint), (0.75f, 0.015f, 0), (1, 0, 0))
        .Turn("belt", (0, 0), (0.35f, 7), (0.75f, -5), (1, 0))
        .Active("barrels", (0, false), (0.55f, true))
        .Active("barrels-turned", (0, true), (0.55f, false));

    /// <summary>A rocket leaves: the rack jumps back.</summary>
    public static readonly Clip Launch = Clip.Once("launch", 0.28f)
        .Move(Sway, (0, 0, 0), (0.2f, -0.14f, 0, Ease.OutQuint), (0.7f, 0.02f, 0), (1, 0, 0))
        .Scale("rack", (0, 1, 1), (0.2f, 0.93f, 1.06f), (0.6f, 1.03f, 0.98f), (1, 1, 1));

    /// <summary>A new rocket pops out of the rack.</summary>
    public static readonly Clip Load = Clip.Once("load", 0.2f)
        .Move("", (0, -0.35f, 0), (1, 0, 0, Ease.OutBack))
        .Scale("", (0, 0.4f, 0.8f), (1, 1, 1, Ease.OutBack));

    /// <summary>
    /// Like the other loops here it gives no key at 1 and leaves the way back to the first key to
    /// Clip.Loop.
    /// </summary>
    public static readonly Clip Exhaust = Clip.Loop("exhaust", 0.1f)
        .Scale("flame", (0, 1.25f, 0.9f), (0.5f, 0.85f, 1.1f));

    /// <summary>A ball of plasma is never quite round.</summary>
    public static readonly Clip Wobble = Clip.Loop("wobble", 0.16f)
        .Scale("Ball", (0, 1.1f, 0.9f), (0.5f, 0.92f, 1.1f));

    public static readonly Clip Beam = Clip.Loop("beam", 0.1f)
        .Scale("Ray", (0, 1, 1.25f), (0.5f, 1, 0.9f));

    /// <summary>
    /// The star turns in halves and the rays in thirds while both swell in quarters, so the parts
    /// do not move in step.
    /// </summary>
    public static readonly Clip BeamEnd = Clip.Loop("beam end", 0.24f)
        .Scale("star", (0, 1.15f), (0.25f, 0.85f), (0.5f, 1.05f), (0.75f, 0.8f))
        .Turn("star", (0, -14), (0.5f, 14))
        .Scale("rays", (0, 0.8f), (0.25f, 1.25f), (0.5f, 0.9f), (0.75f, 1.15f))
        .Turn("rays", (0, 20), (0.33f, -25), (0.66f, 60));

    private static readonly Clip SawHum = Clip.Loop("hum", 0.09f)
        .Move("arm", (0, 0, 0.006f), (0.5f, 0, -0.006f));

    private static readonly Clip PilotFlame = Clip.Loop("pilot flame", 0.42f)
        .Scale("flame", (0, 1, 1), (0.25f, 0.85f, 1.1f), (0.5f, 1.08f, 0.92f), (0.75f, 0.9f, 1.04f))
        .Turn("flame", (0, -4), (0.5f, 5));

    /// <summary>
    /// The sideways push stays between -0.03 and -0.045 and does not come back to 0, so the weapon
    /// is held back as long as it fires. Blow does the same more gently.
    /// </summary>
    private static readonly Clip Blaze = Clip.Loop("blaze", 0.1f)
        .Move(Sway, (0, -0.03f, 0.008f), (0.5f, -0.045f, -0.008f))
        .Scale("flame", (0, 1.35f, 1.3f), (0.5f, 1.15f, 1.45f))
        .Turn("maw", (0, -10), (0.5f, -8));

    private static readonly Clip Chill = Clip.Loop("chill", 1.6f)
        .Scale("frost", (0, 1, 1), (0.5f, 1.05f, 1.04f));

    private static readonly Clip Blow = Clip.Loop("blow", 0.11f)
        .Move(Sway, (0, -0.025f, 0.007f), (0.5f, -0.04f, -0.007f))
        .Scale("frost", (0, 1.12f, 1.08f), (0.5f, 1.04f, 1.16f));

    private static readonly Clip Crackle = Clip.Loop("crackle", 0.5f)
        .Scale("arc", (0, 1, 1), (0.2f, 0.8f, 1.1f), (0.4f, 1, 0.9f), (0.6f, 1.15f, 1), (0.8f, 0.85f, 1.05f))
        .Turn("arc", (0, 0), (0.3f, 9), (0.6f, -8));

    /// <summary>
    /// Sizes change in quarters and turns in thirds of 0.16 seconds, which hides how short the loop
    /// is.
    /// </summary>
    private static readonly Clip Surge = Clip.Loop("surge", 0.16f)
        .Scale("arc", (0, 1.2f, 1.15f), (0.25f, 0.8f, 1.3f), (0.5f, 1.35f, 1), (0.75f, 0.9f, 1.2f))
        .Turn("arc", (0, -12), (0.33f, 14), (0.66f, -5))
        .Scale("body", (0, 1, 1), (0.5f, 1.015f, 0.985f));

    private static readonly Clip Weigh = Clip.Loop("weigh", 1.4f)
        .Turn("arm", (0, -1.5f), (0.5f, 1.5f))
        .Move("blade", (0, 0, -0.03f), (0.5f, 0, 0.03f));

    /// <summary>The arm draws back and throws; the blade whirls out above, comes back below and is caught.</summary>
    private static readonly Clip Throw = Clip.Loop("throw", 0.62f)
        .Turn("arm", (0, 0), (0.1f, 12), (0.22f, -14), (0.6f, 4), (0.88f, -5))
        .Scale("arm", (0, 1, 1), (0.1f, 0.85f, 1.05f), (0.22f, 1.2f, 0.92f), (0.6f, 1, 1), (0.88f, 1.1f, 1))
        .Move("blade", (0, 0, 0), (0.1f, -0.16f, 0.2f), (0.3f, 1.1f, 0.3f), (0.52f, 1.55f, 0), (0.74f, 1, -0.28f), (0.94f, 0.02f, -0.04f))
        .Turn("blade", (0, 0), (0.1f, 25), (0.94f, -720, Ease.Linear), (0.9401f, 0))
        .Call(0.12f, nameof(ParticlePlayerFromAnimator.PlayParticles));

    private static readonly Clip Glimmer = Clip.Loop("glimmer", 1.1f)
        .Scale("light", (0, 1, 0.92f), (0.5f, 1, 1.04f));

    private static readonly Clip Glare = Clip.Loop("glare", 0.09f)
        .Move(Sway, (0, -0.02f, 0), (0.5f, -0.04f, 0))
        .Scale("light", (0, 1.04f, 1.2f), (0.5f, 1, 0.9f));

    /// <summary>
    /// It moves nothing itself: at a tenth of its 0.1 seconds, so after 0.01, it calls the method
    /// that starts the reloading.
    /// </summary>
    private static readonly Clip Fill = Clip.Once("fill", 0.1f)
        .Call(0.1f, nameof(RocketWeaponViewComponent.PlayReloadAnimation));

    private static readonly Clip Hum = Clip.Loop("hum", 0.9f)
        .Scale("Charge", (0, 0.7f), (0.5f, 1))
        .Scale("arc", (0, 1, 1), (0.25f, 0.8f, 1.1f), (0.5f, 1.1f, 0.9f), (0.75f, 0.85f, 1.05f));

    /// <summary>
    /// Charge swells between 1.2 and 1.6 here and between 0.7 and 1 in Hum, so the two states
    /// cannot be mistaken for each other at any moment.
    /// </summary>
    private static readonly Clip Charged = Clip.Loop("charged", 0.14f)
        .Scale("Charge", (0, 1.2f), (0.5f, 1.6f))
        .Scale("arc", (0, 1.3f, 1.1f), (0.5f, 0.8f, 1.25f));

    /// <summary>
    /// The saw runs on from the start of the game instead of in bursts, so it listens to
    /// "startGame" and "deactivate" and not to "attack".
    /// </summary>
    public static readonly AnimationController Saw = new()
    {
        new AnimationLayer("base")
        {
            // This asks for a flag, while the way back needs a trigger: if "startGame" still holds
            // after "deactivate", the saw goes straight back to humming.
            new AnimationState("rest").To("hum", 0.2f, When.Is("startGame")),
            new AnimationState("hum", SawHum).To("rest", 0.2f, When.Triggered("deactivate")),
        },
    };

    /// <summary>
    /// Static fields are filled from top to bottom, so the controllers must stand below the clips
    /// they use; placed above them, they would be given null.
    /// </summary>
    public static readonly AnimationController Flamethrower = Bursts(PilotFlame, Blaze);

    public static readonly AnimationController CryoGun = Bursts(Chill, Blow);

    public static readonly AnimationController Shocker = Bursts(Crackle, Surge);

    /// <summary>
    /// Throw whirls the blade to -720 degrees, two full turns, and sets it to 0 right after, which
    /// looks the same and lets the next throw start afresh.
    /// </summary>
    public static readonly AnimationController Boomerang = Bursts(Weigh, Throw);

    public static readonly AnimationController Laser = Bursts(Glimmer, Glare);

    public static readonly AnimationController PlasmaGun = Bursts(Hum, Charged);

    /// <summary>It comes empty, and fills its rack.</summary>
    public static readonly AnimationController RocketLauncher = new() { new AnimationLayer("base") { new AnimationState("fill", Fill) } };

    /// <summary>All that moves is its recoil.</summary>
    public static readonly AnimationController MachineGun = new() { new AnimationLayer("base") { new AnimationState("rest") } };

    /// <summary>
    /// Both clips should be loops, since a state lasts as long as the flag stays as it is and a
    /// clip played once would run out. Parts that both clips move, such as the flame, are blended
    /// from one to the other.
    /// </summary>
    private static AnimationController Bursts(Clip idle, Clip attack) => new()
    {
        new AnimationLayer("base")
        {
            // Going over to the attack takes 0.06 seconds so that the weapon answers at once; the
            // way back takes 0.2 and lets it calm down.
            new AnimationState("idle", idle).To("attack", 0.06f, When.Is("attack")),
            new AnimationState("attack", attack).To("idle", 0.2f, When.Not("attack")),
        },
    };
}
