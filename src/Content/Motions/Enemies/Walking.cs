using static Zorvel.Content.Motions.Enemies.Cycles;

namespace Zorvel.Content.Motions.Enemies;

/// <summary>All gaits on legs. A cycle lasts a second, and its feet keep pace with a ground that passes by the stride.</summary>
internal sealed class Walking(Rig rig, Step step)
{
    private const int Keys = 24;

    /// <summary>The way that one cycle covers.</summary>
    public float Stride { get; } =
        (rig.Legs.Average(leg => leg.Rolled(leg.Swing.Back) - leg.Rolled(leg.Swing.Ahead)) + 2 * step.Reach) / step.Contact;

    public Clip Walk() => Clip.Loop("walk", 1).Traced(Keys, at => Borne(Body(at), Legs(at)));

    /// <summary>The legs alone, for one that is shoved along, or back, while it does something else.</summary>
    public Clip Tread(int direction) => Clip.Loop("tread", 1).Traced(Keys, at => Legs(at * direction, leaps: false));

    /// <summary>Hand over hand up the backs of the others.</summary>
    public Clip Climb() => Clip.Loop("climb", 0.55f).Traced(8, at =>
    {
        var pose = rig.Own(new Pose { ["arm-front"] = -30 - 25 * Wave(at), ["arm-back"] = -30 + 25 * Wave(at), ["head"] = -12 * rig.Suppleness });
        foreach (var leg in rig.Legs)
            pose[leg.Name] = leg.Treading(0, 0) + new Bend(28 * Wave(at + leg.Phase) - 6, 0, 0.04f - 0.04f * Wave(at + leg.Phase));
        return pose;
    });

    /// <summary>The body comes down as far as its legs need.</summary>
    private Pose Borne(Pose body, Pose legs)
    {
        var gap = rig.Legs.Max(leg => rig.HipShift(leg, body).Y - legs[leg.Name].Y - Leg.Play);
        return body + legs + new Pose { ["torso"] = new(Y: -MathF.Max(0, gap)) };
    }

    private Pose Body(float at)
    {
        // The body is lowest soon after a foot has landed.
        var beats = step.IsBounding ? 1 : 2;
        float Sunk(float delay) => 0.5f + 0.5f * Wave((at - delay - 0.12f) * beats + 0.25f);
        float Rocked(float delay) => Wave(at - delay + (step.IsBounding ? 0.1f : 0));
        var dip = step.Dip * Sunk(0) * (1 + step.Limp * Wave(at + 0.13f));
        var pose = rig.Own(new Pose
        {
            ["torso"] = new((step.Lean + step.Rock * Rocked(0)) * rig.Suppleness, 0, rig.HipHeight + 0.015f - dip, (Sunk(0.02f) - 0.5f) * step.Dip),
            ["head"] = (-step.Lean - step.Rock * Rocked(0.1f) + 8 * (Sunk(0.1f) - 0.5f)) * MathF.Sqrt(rig.Suppleness),
            ["jaw"] = 4 + 5 * Wave(at - 0.3f),
        });
        foreach (var (arm, side) in new[] { ("arm-front", 1), ("arm-back", -1) }.Where(arm => rig.Moves(arm.Item1)))
            pose[arm] = side * step.Arms * Wave(at + 0.19f);
        pose[Rig.Whole] = new Bend(Y: Leap(at));
        return pose.With(rig.Swayed(delay => 0.75f * Wave(at - delay) + 0.8f * (Sunk(delay / 2) - 0.5f)));
    }

    private Pose Legs(float at, bool leaps = true)
    {
        var pose = new Pose();
        foreach (var leg in rig.Legs)
        {
            var part = at + leg.Phase - MathF.Floor(at + leg.Phase);
            pose[leg.Name] = part < step.Contact ? Down(leg, part / step.Contact) : Up(leg, Within(part, step.Contact, 1), leaps);
        }
        return pose;
    }

    private Bend Down(Leg leg, float part) => leg.Treading(
        float.Lerp(leg.Swing.Ahead, leg.Swing.Back, part),
        (leg.Rolled(leg.Swing.Ahead) + leg.Rolled(leg.Swing.Back)) / 2 + Stride * step.Contact * (part - 0.5f));

    /// <summary>The foot trails a little after it has left the ground, and reaches out before it lands.</summary>
    private Bend Up(Leg leg, float part, bool leaps)
    {
        var kick = step.Leap > 0.05f && leaps ? 0.4f : 0.12f;
        var swung = MathF.Cos(part * MathF.PI) + kick * Wave(part);
        var lift = step.Lift * (leg.Phase == 0 ? 1 - step.Limp : 1) * MathF.Sin(part * MathF.PI);
        var turn = float.Lerp(leg.Swing.Ahead, leg.Swing.Back, (swung + 1) / 2);
        var (left, landing) = (Down(leg, 1), Down(leg, 0));
        var hip = left * (1 - Ease.InOutSine(part)) + landing * Ease.InOutSine(part);
        var trodden = leg.Treading(turn, 0);
        return new Bend(trodden.Turn, hip.X, MathF.Max(trodden.Y + lift, hip.Y + lift / 3));
    }

    /// <summary>The height of the whole figure: between the moment its last foot leaves the ground and that when the next lands.</summary>
    private float Leap(float at)
    {
        var parts = rig.Legs.Select(leg => (at + leg.Phase) % 1).ToList();
        var (since, until) = (parts.Min() - step.Contact, 1 - parts.Max());
        return since <= 0 ? 0 : step.Leap * Arc(since / (since + until)) * MathF.Min(1, (since + until) / 0.12f);
    }
}
