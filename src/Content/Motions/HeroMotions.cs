/*
 * Builds the hero's standing, walking and shooting clips out of a few key poses. Walk steps
 * through four poses and Idle through two, while Shoot is made anew on each call, because the
 * event it raises at its first key is the caller's choice. The poses must stay above Walk: static
 * fields are filled from top to bottom, and a pose declared below its user would still be null.
 */
namespace Zorvel.Content.Motions;

/// <summary>How the hero moves. He looks to the right, so forward is to the right.</summary>
public static class HeroMotions
{
    // He is drawn with his front leg behind, so the two steps differ.
    private static readonly Pose FrontStep = new()
    {
        ["leg-front"] = (13, 0.46f, 0.02f), ["leg-back"] = (-17, -0.44f, 0.05f),
        ["torso"] = (-5, 0, -0.03f), ["head"] = 4,
    };

    private static readonly Pose BackLegPasses = new()
    {
        ["leg-front"] = (0, 0.24f, 0), ["leg-back"] = (-5, -0.22f, 0.1f),
        ["torso"] = (-2, 0, 0.04f), ["head"] = 0,
    };

    /// <summary>
    /// Begins as a copy of FrontStep and replaces just the legs, so the torso (-5) and head (4) of
    /// both steps change together.
    /// </summary>
    private static readonly Pose BackStep = new(FrontStep)
    {
        ["leg-front"] = (-15, 0, 0.05f), ["leg-back"] = (9, 0, 0.01f),
    };

    private static readonly Pose FrontLegPasses = new(BackLegPasses)
    {
        ["leg-front"] = (-5, 0.24f, 0.1f), ["leg-back"] = (0, -0.22f, 0),
    };

    /// <summary>
    /// Shoot reaches this at 0.14 of 0.36 seconds, about 0.05 seconds in, then swings past rest at
    /// -0.25 of it, where the torso's 7 becomes -1.75. Gun and arms share the turn of 5, so the
    /// hands stay on the gun.
    /// </summary>
    private static readonly Pose Recoil = new()
    {
        ["torso"] = new(7, -0.05f, -0.01f, 0.03f), ["head"] = -5,
        ["gun"] = (5, -0.1f, 0.01f), ["arm-front"] = (5, -0.08f, 0), ["arm-back"] = (5, -0.08f, 0),
    };

    /// <summary>
    /// Key times are parts of the clip, so 0.25 is 0.15 seconds. Gun and both arms carry the same
    /// keys; change one and the hands leave the gun.
    /// </summary>
    public static readonly Clip Walk = Clip.Loop("walk", 0.6f)
        .Pose(0, FrontStep).Pose(0.25f, BackLegPasses).Pose(0.5f, BackStep).Pose(0.75f, FrontLegPasses)
        .Turn("gun", (0, 2), (0.25f, -2), (0.5f, 2), (0.75f, -2))
        .Turn("arm-front", (0, 2), (0.25f, -2), (0.5f, 2), (0.75f, -2))
        .Turn("arm-back", (0, 2), (0.25f, -2), (0.5f, 2), (0.75f, -2))
        .Lag("head", 0.08f);

    public static readonly Clip Idle = Clip.Loop("idle", 1.4f)
        .Pose(0, new Pose { ["torso"] = new(0, 0, 0, 0.02f), ["head"] = (-1, 0, -0.01f), ["gun"] = -1, ["arm-front"] = -1, ["arm-back"] = -1 })
        .Pose(0.5f, new Pose { ["torso"] = new(1, 0, 0, -0.02f), ["head"] = (2, 0, 0.015f), ["gun"] = 2, ["arm-front"] = 2, ["arm-back"] = 2 })
        .Lag("head", 0.12f);

    /// <summary>The shot leaves at once; all else is its recoil.</summary>
    public static Clip Shoot(string fire) => Clip.Once("shoot", 0.36f)
        .Rest(0).Pose(0.14f, Recoil, Ease.OutQuint).Pose(0.55f, Recoil * -0.25f).Rest(1)
        .Lag("head", 0.06f)
        .Call(0, fire);
}
