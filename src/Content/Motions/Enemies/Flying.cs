using System.Numerics;
using Zorvel.Data;
using static Zorvel.Content.Motions.Enemies.Cycles;

namespace Zorvel.Content.Motions.Enemies;

/// <summary>The gaits in the air.</summary>
internal sealed class Flying(Rig rig)
{
    /// <summary>About so many seconds pass from one slow bob to the next.</summary>
    private const float Drift = 1.6f;

    /// <summary>Wings that beat faster no longer lift the body at each beat.</summary>
    private const float Buzzing = 0.25f;

    private int Beats => rig.Look.Gait == Gait.Flap ? Math.Max(1, (int)MathF.Round(Drift / rig.Look.Tempo)) : 1;

    private float Seconds => Beats * rig.Look.Tempo;

    /// <summary>What keeps it up, and its dangling legs; this goes on whatever else it does.</summary>
    public Clip Carry()
    {
        var lifts = rig.Look.Gait == Gait.Flap && rig.Look.Tempo > Buzzing;
        var clip = Clip.Loop("carry", Seconds).Traced(lifts ? 6 * Beats : 12, at =>
        {
            var pose = new Pose { [Rig.Whole] = Carried(at) + new Bend(Y: lifts ? 0.06f * Wave(at * Beats - 0.3f) : 0) };
            var dangle = rig.Look.Gait == Gait.Flap ? 10 : rig.Look.Swing * 0.7f;
            foreach (var (index, leg) in rig.Parts("leg-").Index())
                pose[leg] = dangle * (0.3f + Wave(at - 0.2f - 0.17f * index));
            return rig.Own(pose);
        });
        foreach (var (index, wing) in rig.Parts("wing-").Index())
            Beat(clip, wing, 0.06f * index);
        return clip;
    }

    /// <summary>The rest of it, while it has nothing to do.</summary>
    public Clip Float() => Clip.Loop("fly", Seconds).Traced(12, at => rig.Own(new Pose
    {
        ["torso"] = new(0, 0, 0, 0.025f * Wave(at + 0.3f)),
        ["head"] = 5 * Wave(at - 0.15f),
        ["jaw"] = 5 + 5 * Wave(2 * at),
        ["arm-front"] = 9 * Wave(at - 0.2f),
        ["arm-back"] = 9 * Wave(at - 0.35f),
    }) + rig.Swayed(delay => Wave(at - delay)));

    /// <summary>Cut loose, it kicks and shakes its head all the way down.</summary>
    public Clip Plunge() => Clip.Loop("plunge", 0.24f).Traced(4, at =>
    {
        var pose = new Pose { ["torso"] = new(0, 0, 0, -0.08f), ["head"] = 7 * Wave(at), ["jaw"] = 18 };
        foreach (var (index, leg) in rig.Parts("leg-").Index())
            pose[leg] = 25 * Wave(at + index / 2f);
        return rig.Own(pose) + rig.Swayed(delay => Wave(at - delay));
    });

    private Bend Carried(float at) => rig.Look.Gait == Gait.Hang
        ? Rig.TurnAbout(rig.Drawing.Has("mount") ? rig.Place(rig.Drawing.Point("mount")) : new Vector2(0, rig.Body.Top + 0.5f), 8 * Wave(at))
        : Rig.TurnAbout(rig.Body.Center, 2 + 4 * Wave(at + 0.2f)) + new Bend(Y: 0.07f * Wave(at));

    /// <summary>Down quickly and spread, up slowly and half folded.</summary>
    private void Beat(Clip clip, string wing, float delay)
    {
        var swing = rig.Look.Swing;
        for (var beat = 0; beat < Beats; beat++)
        {
            clip.Turn(wing, (At(0), 0.7f * swing), (At(0.42f), -1.3f * swing))
                .Scale(wing, (At(0.1f), 1, 1.04f), (At(0.62f), 0.92f, 0.84f));

            float At(float part) => (beat + part + delay) / Beats;
        }
    }
}
