using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Motions;

/// <summary>
/// What enemies on legs have in common. They look to the left: a positive turn leans their body forward, lowers an arm and
/// takes a leg back.
/// </summary>
public static class WalkerMotions
{
    private static readonly Pose Contact = new()
    {
        ["leg-front"] = (-9, -0.15f, 0.01f), ["leg-back"] = (15, 0.15f, 0.05f),
        ["torso"] = (4, -0.01f, -0.03f), ["arm-front"] = 9, ["arm-back"] = -8, ["head"] = -3,
    };

    private static readonly Pose Passing = new()
    {
        ["leg-front"] = 0, ["leg-back"] = (5, 0, 0.1f),
        ["torso"] = (-2, 0.01f, 0.04f), ["arm-front"] = 0, ["arm-back"] = 0, ["head"] = 2,
    };

    private static readonly Pose DrawnBack = new()
    {
        ["torso"] = new(-9, 0.05f, -0.03f, 0.05f), ["head"] = -10, ["jaw"] = 4,
        ["arm-front"] = -30, ["arm-back"] = -26, ["leg-front"] = -6,
    };

    private static readonly Pose Struck = new()
    {
        ["torso"] = new(15, -0.16f, -0.02f, -0.05f), ["head"] = 8, ["jaw"] = 16,
        ["arm-front"] = 22, ["arm-back"] = 18, ["leg-back"] = 12,
    };

    private static readonly Pose Reaching = new()
    {
        ["arm-front"] = -75, ["arm-back"] = -15, ["leg-front"] = (-34, -0.08f, 0.12f), ["leg-back"] = (22, 0.06f, 0), ["head"] = -12,
    };

    /// <summary>Two steps.</summary>
    public static readonly Clip Walk = Clip.Loop("walk", 0.8f)
        .Pose(0, Contact).Pose(0.25f, Passing).Pose(0.5f, Contact.OtherSide).Pose(0.75f, Passing.OtherSide)
        .Turn("jaw", (0, 0), (0.3f, 9), (0.6f, 2))
        .Lag("head", 0.08f).Lag("jaw", 0.1f).Lag("arm-front", 0.06f).Lag("arm-back", 0.06f);

    public static readonly Clip Idle = Clip.Loop("idle", 1.8f)
        .Pose(0, new Pose { ["torso"] = new(0, 0, 0, 0.015f), ["arm-front"] = 3, ["arm-back"] = -3, ["head"] = -2 })
        .Pose(0.5f, new Pose { ["torso"] = new(-2, 0, 0, -0.02f), ["arm-front"] = -5, ["arm-back"] = 4, ["head"] = 4 })
        .Turn("jaw", (0, 0), (0.45f, 0), (0.6f, 8), (0.75f, 0))
        .Lag("head", 0.1f).Lag("arm-front", 0.12f);

    /// <summary>Hand over hand up the backs of the others.</summary>
    public static readonly Clip Climb = Clip.Loop("climb", 0.55f).Pose(0, Reaching).Pose(0.5f, Reaching.OtherSide);

    public static readonly Clip Wince = Clip.Once("wince", 0.22f)
        .Rest(0)
        .Pose(0.3f, new Pose { ["torso"] = new(-13, 0.07f, 0, 0.05f), ["head"] = -15 }, Ease.OutQuad)
        .Rest(1);

    /// <summary>The head hops off and rolls away; the rest looks for it, then sits down and gives up.</summary>
    public static readonly Clip LoseHead = Clip.Once("lose head", 1.1f)
        .Call(0, nameof(RollingHead.Roll)).Call(0, nameof(Corpse.Drop))
        .Rest(0)
        .Pose(0.12f, new Pose { ["torso"] = new(-14, 0.05f, 0, 0.06f), ["arm-front"] = -50, ["arm-back"] = -60 }, Ease.OutQuad)
        .Pose(0.35f, new Pose { ["torso"] = 14, ["arm-front"] = -20, ["arm-back"] = -55 })
        .Pose(0.55f, new Pose { ["torso"] = -8, ["arm-front"] = -60, ["arm-back"] = -15 })
        .Pose(0.75f, new Pose { ["torso"] = new(30, 0, -0.12f, 0.08f), ["arm-front"] = 35, ["arm-back"] = 30, ["leg-front"] = (-55, 0, -0.12f), ["leg-back"] = (-35, 0, -0.12f) }, Ease.InQuad)
        .Pose(0.85f, new Pose { ["torso"] = new(24, 0, -0.08f, 0), ["arm-front"] = 30, ["arm-back"] = 26, ["leg-front"] = (-55, 0, -0.1f), ["leg-back"] = (-35, 0, -0.1f) })
        .Pose(1, new Pose { ["torso"] = new(34, 0, -0.12f, 0.03f), ["arm-front"] = 40, ["arm-back"] = 34, ["leg-front"] = (-55, 0, -0.12f), ["leg-back"] = (-35, 0, -0.12f) });

    /// <summary>Draws back, strikes, and shakes out; the blow lands as the arms come down.</summary>
    public static Clip Strike(string blow) => Clip.Once("attack", 0.7f)
        .Rest(0).Pose(0.38f, DrawnBack, Ease.OutCubic)
        .Pose(0.52f, Struck, Ease.InQuad).Pose(0.62f, Struck * 0.85f).Rest(1)
        .Call(0.5f, blow);

    /// <summary>The way down of a whole figure: it tips over, bounces once and lies.</summary>
    /// <param name="seconds">Heavy ones take longer.</param>
    /// <param name="turn">How far it tips: below 0 onto its back, above 0 onto its nose.</param>
    /// <param name="lift">How high its feet lie in the end.</param>
    public static Clip FallOver(float seconds, float turn, float lift) => Clip.Once("fall", seconds)
        .Call(0, nameof(Corpse.Drop))
        .Turn("", (0, 0), (0.45f, turn, Ease.InQuad), (0.58f, turn * 0.84f, Ease.OutQuad), (0.7f, turn, Ease.InQuad))
        .Move("", (0, 0, 0), (0.45f, 0, lift, Ease.InQuad), (0.58f, 0, lift + 0.12f, Ease.OutQuad), (0.7f, 0, lift, Ease.InQuad));
}
