/*
 * Works out one enemy's looping cheer from its rig in 12 even steps: the first 0.3 of the loop is
 * a crouch, the rest a leap.
 */
using static Zorvel.Content.Motions.Enemies.Cycles;

namespace Zorvel.Content.Motions.Enemies;

/// <summary>The hero has fallen: it leaps for joy and throws up its arms; one in the air throws itself about instead.</summary>
internal sealed class Cheering(Rig rig)
{
    private const float Crouch = 0.3f;
    private const float Leap = 0.42f;

    private bool Leaps => rig.Look is not { Flies: true, OnFoot: null };

    public Clip Cheer() => Clip.Loop("cheer", 0.58f).Traced(12, at =>
    {
        var (sunk, flown) = (Arc(Within(at, 0, Crouch)), Arc(Within(at, Crouch, 1)));
        var pose = rig.Own(new Pose
        {
            ["torso"] = new((3 - 10 * flown) * rig.Suppleness, 0, Leaps ? -0.07f * sunk : 0, 0.09f * sunk - 0.07f * flown),
            ["head"] = (-12 * flown + 7 * Wave(at)) * MathF.Sqrt(rig.Suppleness),
            ["jaw"] = 12 + 12 * flown,
            ["arm-front"] = -60 - 65 * flown + 12 * Wave(2 * at),
            ["arm-back"] = -60 - 65 * flown - 12 * Wave(2 * at),
        }) + rig.Swayed(delay => 1.4f * Wave(at - delay));
        // Kicks and lift are added after Planted, so that it works on the pose without them. At
        // 0.65, halfway through the leap, flown is 1: the legs turn 22 degrees to alternate sides,
        // and the figure rises by 0.42 times its suppleness, or by 0.168 if it only flies.
        if (Leaps)
            pose = rig.Planted(pose);
        foreach (var (index, leg) in rig.Legs.Index())
            pose[leg.Name] += new Bend((index % 2 == 0 ? 22 : -22) * flown);
        pose[Rig.Whole] += new Bend(Leaps ? 0 : 9 * Wave(at), 0, Leap * flown * (Leaps ? rig.Suppleness : 0.4f));
        return pose;
    });
}
