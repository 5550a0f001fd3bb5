using Zorvel.Data;
using static Zorvel.Content.Motions.Enemies.Cycles;

namespace Zorvel.Content.Motions.Enemies;

/// <summary>The gaits on the ground that take no steps. A cycle lasts a second.</summary>
internal sealed class Gliding(Rig rig)
{
    /// <summary>The part of a hop that is spent on the ground.</summary>
    private const float Contact = 0.25f;

    private const float HopHeight = 0.34f;

    /// <summary>The way that one cycle covers.</summary>
    public float Stride => rig.Look.Gait switch { Gait.Hop => 1.15f, Gait.Crawl => 1.1f, Gait.Slide => 3, _ => 1.2f };

    /// <summary>The way after which all wheels stand as they did.</summary>
    public float WheelWay => 2 * MathF.Tau * rig.Parts("wheel-").Max(Radius);

    public Clip Move() => Clip.Loop("walk", 1).Traced(16, at => rig.Own(rig.Look.Gait switch
    {
        Gait.Hop => Hop(at),
        Gait.Crawl => Crawl(at),
        Gait.Slide => Slide(at),
        _ => Rattle(at),
    }) + rig.Swayed(delay => Wave(at - delay)));

    public Clip Wheels() => rig.Parts("wheel-").Aggregate(Clip.Loop("wheels", 1), (clip, wheel) =>
        clip.Turn(wheel, (0, 0), (1, 360 * MathF.Round(WheelWay / (MathF.Tau * Radius(wheel))), Ease.Linear)));

    private float Radius(string wheel) => rig.Pivot(wheel).Y - rig.Heights(wheel, []).Bottom;

    /// <summary>It stays behind while it is on the ground, and catches up in the air.</summary>
    private Pose Hop(float at)
    {
        var flown = Within(at, Contact, 1);
        var behind = Stride * Contact * (at < Contact ? at / Contact - 0.5f : 0.5f - flown);
        var sunk = Arc(at / (Contact * 1.6f));
        return new Pose
        {
            [Rig.Whole] = new(-5 * Wave(flown), behind, HopHeight * Arc(flown)),
            ["torso"] = new(8 * sunk - 3, 0, 0.03f - 0.1f * sunk, 0.1f * sunk - 0.04f),
            ["head"] = 7 * Wave(at - 0.05f),
            ["arm-front"] = 4 - 12 * sunk,
            ["arm-back"] = 4 - 12 * sunk,
            ["leg-front"] = rig.Look.Swing * (Arc(flown) - sunk / 2),
            ["leg-back"] = rig.Look.Swing * (1.3f * Arc(flown) - sunk / 2),
        };
    }

    private static Pose Crawl(float at) => new()
    {
        ["torso"] = new(0, -0.06f * Wave(at), 0, 0.05f * Wave(at)),
        ["head"] = 7 * Wave(at - 0.08f),
        ["jaw"] = 3 + 3 * Wave(at - 0.25f),
    };

    private Pose Slide(float at) => new()
    {
        ["torso"] = new(rig.Look.Swing / 4 * Wave(at), 0, -0.02f - 0.02f * Wave(at), 0.025f * Wave(at - 0.05f)),
        ["head"] = -5 * Wave(at - 0.1f),
        ["jaw"] = 4 + 4 * Wave(at - 0.2f),
        ["arm-front"] = -rig.Look.Swing * Wave(at + 0.1f),
        ["arm-back"] = -rig.Look.Swing * Wave(at + 0.02f),
    };

    private static Pose Rattle(float at) => new()
    {
        ["torso"] = new(1.2f * Wave(at), 0, 0.02f * Wave(2 * at), 0.012f * Wave(2 * at + 0.4f)),
        ["head"] = 4 * Wave(2 * at - 0.25f),
        ["jaw"] = 5 + 5 * Wave(at),
        ["arm-back"] = 12 * Wave(at),
    };
}
