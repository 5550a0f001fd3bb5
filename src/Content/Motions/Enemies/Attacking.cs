using Zorvel.Data;
using Zorvel.Gameplay.Enemies;
using static Zorvel.Content.Motions.Enemies.Cycles;

namespace Zorvel.Content.Motions.Enemies;

/// <summary>All ways to attack: the body's part of them is shared, that of the limbs comes from the look.</summary>
internal sealed class Attacking(Rig rig)
{
    private const string Swollen = "-swollen";
    private const float ShotSeconds = 0.8f;
    private const float ShotPart = 0.45f;
    private const float ReleaseSeconds = 1.6f;

    private EnemyLook Look => rig.Look;

    /// <summary>Held up by those before it: it leans on them and gropes.</summary>
    public Clip Press() => Clip.Loop("press", 1.1f).Traced(8, at => Fitted(new Pose
    {
        ["torso"] = new(5 + 3 * Wave(at), 0, -0.015f, 0.025f * Wave(at + 0.25f)),
        ["head"] = -2 + 6 * Wave(at - 0.12f),
        ["jaw"] = 5 + 5 * Wave(at - 0.2f),
        ["arm-front"] = -6 + 10 * Wave(at - 0.1f),
        ["arm-back"] = -6 - 10 * Wave(at - 0.2f),
    }, rig.Swayed(delay => 0.6f * Wave(at - delay))));

    /// <summary>Those that don't loop are played to their end, and again if the attack goes on.</summary>
    public Clip Attack() => Look.Attack switch
    {
        AttackWay.Bite => Stroke(Clip.Loop("attack", Look.Beat), Look.Beat, 0.46f,
            Body(0.1f, -16, -0.05f, head: -20, jaw: 24, arms: -36), Body(-0.2f, 15, 0.06f, head: 12, jaw: -4, arms: 10)),
        AttackWay.Swing => Stroke(Clip.Loop("attack", Look.Beat), Look.Beat, 0.52f,
            Body(0.1f, -15, -0.05f, head: -8, jaw: 4, arms: -10), Body(-0.18f, 15, 0.07f, head: 4, jaw: 16, arms: 14)),
        AttackWay.Ram => Stroke(Clip.Loop("attack", Look.Beat), Look.Beat, 0.55f,
            Body(0.2f, -20, 0.04f, head: -14, jaw: 2, arms: -12), Body(-0.26f, 17, -0.06f, head: 16, jaw: 14, arms: 20)),
        AttackWay.Throw => Hurl(0.9f, 0.5f, Body(0.08f, -14, -0.04f, head: -6, jaw: 2, arms: -14), Body(-0.12f, 13, 0.05f, head: -3, jaw: 16, arms: 24)),
        AttackWay.Shoot => Kick(Hurl(ShotSeconds, ShotPart, Body(-0.03f, 6, 0.06f, head: 3, jaw: 0, arms: 0), Body(0.12f, -12, -0.05f, head: -7, jaw: 14, arms: -10))),
        AttackWay.Drop => Hurl(0.6f, 0.12f, Body(0, 3, 0.07f, head: 6, jaw: 0, arms: 0), Body(0, -12, -0.08f, head: -14, jaw: 22, arms: 0)),
        AttackWay.Release => Open(Stroke(Clip.Once("attack", Look.Beat), ReleaseSeconds, 0.35f,
            Body(0, 0, 0.05f, head: 8, jaw: 0, arms: 0), Body(0, 0, -0.05f, head: -14, jaw: 16, arms: 0))),
        AttackWay.Zap => Stroke(Clip.Once("attack", Look.Beat), 1, 0.5f,
            Body(0.06f, -6, 0.14f, head: 0, jaw: 0, arms: 0), Body(-0.06f, 5, -0.12f, head: 0, jaw: 14, arms: 0)),
        AttackWay.Drill => Shudder(Body(-0.1f, 13, 0.02f, head: -6, jaw: 8, arms: 8), Limbs(blow: true), 0.05f),
        AttackWay.Beam => Shudder(Body(0.05f, -4, 0.03f, head: 0, jaw: 14, arms: 0), [], 0.012f),
        _ => Swell(),
    };

    /// <summary>In the beat of a bite, but with both arms from above.</summary>
    public Clip Claw() => Stroke(Clip.Loop("claw", Look.Beat), Look.Beat, 0.46f,
        Body(0.06f, -10, -0.06f, head: -6, jaw: 8, arms: -80), Body(-0.16f, 16, 0.07f, head: -10, jaw: 18, arms: -2));

    /// <summary>What the limbs of one with a beam do when it is near enough.</summary>
    public Clip StopHand() => Clip.Loop("stop hand", 0.9f).Traced(4, at => Limbs(blow: true) * (1 + 0.12f * Wave(at)));

    private static Pose Body(float lunge, float lean, float squash, float head, float jaw, float arms) => new()
    {
        [Rig.Whole] = new(0, lunge), ["torso"] = new(lean, 0, -MathF.Abs(lunge) / 6, squash),
        ["head"] = head, ["jaw"] = jaw, ["arm-front"] = arms * 0.8f, ["arm-back"] = arms,
    };

    /// <summary>The part of a beat that some seconds take.</summary>
    private float Span(float seconds) => MathF.Min(1, seconds / Look.Beat);

    private Pose Limbs(bool blow)
    {
        var pose = new Pose();
        foreach (var limb in Look.Limbs)
            pose[limb.Part] = blow ? new Bend(-limb.Blow, limb.Shift.X * Screen.Unit, -limb.Shift.Y * Screen.Unit) : -limb.WindUp;
        return pose;
    }

    /// <summary>A pose of the shared body as this figure can take it, with what its own parts do in place of the shared.</summary>
    private Pose Fitted(Pose body, Pose own)
    {
        var pose = rig.Own(body);
        pose["torso"] = pose["torso"] with { Turn = pose["torso"].Turn * rig.Suppleness };
        pose["head"] *= MathF.Sqrt(rig.Suppleness);
        // In the air, the whole figure is busy with flying.
        if (Look is { Flies: true, OnFoot: null })
            pose["torso"] += pose[Rig.Whole] * 1.3f;
        pose[Rig.Whole] *= rig.Legs.Count > 0 ? MathF.Min(1, 2 * rig.Legs.Min(leg => leg.Length)) : 0.5f;
        return rig.Planted(pose.With(own));
    }

    /// <summary>Winds up, strikes, holds a moment and lets go.</summary>
    /// <param name="seconds">How long that takes; it stands still for the rest of the clip.</param>
    /// <param name="blow">The part of those seconds after which the blow lands.</param>
    private Clip Stroke(Clip clip, float seconds, float blow, Pose woundUp, Pose struck)
    {
        var span = Span(seconds);
        var (up, down) = (Limbs(blow: false), Limbs(blow: true));
        Pose Key(Pose body, Pose limbs, float strength, float swung) => Fitted(body * strength, rig.Swayed(_ => swung).With(limbs * strength));
        var after = 1 - blow;
        clip.Pose(0, Key(woundUp, up, 0, 0))
            .Pose(span * blow * 0.55f, Key(woundUp, up, 0.92f, 1))
            .Pose(span * blow * 0.76f, Key(woundUp, up, 1, 0))
            .Pose(span * blow, Key(struck, down, 1, -1.6f), Ease.InQuad)
            .Pose(span * (blow + after * 0.25f), Key(struck, down, 0.8f, 1.6f))
            .Pose(span * (blow + after * 0.45f), Key(struck, down, 0.75f, -0.6f));
        if (!clip.IsLoop)
            clip.Pose(span, Key(struck, down, 0, 0.5f)).Pose(1, Key(struck, down, 0, 0));
        return clip.Call(0, nameof(AttackCues.Aim)).Call(span * blow, nameof(AttackCues.Strike))
            .Call(span * (blow + after * 0.6f), nameof(AttackCues.Recover));
    }

    /// <summary>What is thrown is gone at the blow, and the next one grows in its place.</summary>
    private Clip Hurl(float seconds, float blow, Pose woundUp, Pose struck)
    {
        var clip = Stroke(Clip.Once("attack", Look.Beat), seconds, blow, woundUp, struck);
        var gone = Span(seconds) * blow;
        var back = MathF.Max(gone + 0.05f, 0.8f);
        return Look.Prop == "" ? clip
            : clip.Active(Look.Prop, (0, true), (gone, false), (back, true))
                .Scale(Look.Prop, (gone, 1), (back, 0.1f), (1, 1, Ease.OutBack));
    }

    private Clip Kick(Clip clip)
    {
        var shot = Span(ShotSeconds) * ShotPart;
        return clip.Move("gun", (shot * 0.95f, 0, 0), (shot * 1.1f, 0.1f, 0), (shot * 1.8f, 0, 0))
            .Scale("gun", (0, 1, 1), (shot * 0.85f, 0.93f, 1.12f), (shot * 1.05f, 1.08f, 0.92f), (shot * 1.5f, 1, 1));
    }

    private Clip Open(Clip clip)
    {
        var span = Span(ReleaseSeconds);
        return Look.Prop == "" ? clip : clip.Scale(Look.Prop, (span * 0.22f, 1, 1), (span * 0.33f, 0.2f, 1), (span * 0.88f, 0.2f, 1), (span, 1, 1));
    }

    private Clip Shudder(Pose body, Pose limbs, float by) => Clip.Loop("attack", Look.Beat).Traced(4, at => Fitted(
        body + new Pose { ["torso"] = new(by * 40 * Wave(at), 0, 0, by * Wave(at)), ["head"] = by * 100 * Wave(at - 0.25f) },
        rig.Swayed(delay => 0.4f * Wave(at - delay)).With(limbs * (1 + by * 2 * Wave(at)))));

    /// <summary>It takes a breath, swells and trembles ever more; parts that are drawn swollen take their namesakes' place.</summary>
    private Clip Swell()
    {
        const int Keys = 28;
        const float Puffed = 0.25f;
        var clip = Clip.Once("attack", Look.Beat).Traced(Keys, at => Fitted(
            Body(0, -8, 0, head: -8, jaw: 18, arms: -25) * Within(at, 0, Puffed) + new Pose { ["torso"] = 7 * at * Wave(at * Keys / 4) },
            rig.Swayed(_ => at * Wave(at * Keys / 4 - 0.25f)).With(Limbs(blow: true) * at)).Without(Look.Prop == "" ? [] : [Look.Prop]));
        foreach (var part in rig.Parts("").Where(part => part.EndsWith(Swollen, StringComparison.Ordinal)))
        {
            clip.Active(part[..^Swollen.Length], (0, true), (Puffed, false)).Active(part, (0, false), (Puffed, true));
            if (!rig.Carrier(part).EndsWith(Swollen, StringComparison.Ordinal))
                clip.Scale(part, (Puffed, 0.75f), (Puffed + 0.15f, 0.98f, Ease.OutBack), (1, 1.15f, Ease.InQuad));
        }
        return Look.Prop == "" ? clip : clip.Scale(Look.Prop, (0, 1), (0.7f, 1.15f), (1, 1.4f, Ease.InQuad));
    }
}
