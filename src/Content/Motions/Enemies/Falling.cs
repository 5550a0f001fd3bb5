/*
 * Builds the clips in which an enemy dies: one chosen by its look, and one in which it loses its
 * head. For a toppling figure, Lying first searches the turn it rests at, and Sprawl then the
 * turns of its loose parts; both are solved once, before the clip is traced in 30 steps. Flailing
 * is the base of these poses and comes to rest at the end, so the searches measure a still figure.
 * Heights are measured before the figure is shifted, since the shift is worked out from them.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Enemies;
using static Zorvel.Content.Motions.Enemies.Cycles;

namespace Zorvel.Content.Motions.Enemies;

/// <summary>All ways to go. A figure comes to lie on its own outline, and what it loses lands beside it.</summary>
internal sealed class Falling(Rig rig)
{
    private const int Keys = 30;

    /// <summary>The part of the clip after which it hits the ground.</summary>
    private const float Impact = 0.45f;

    private const float Settled = 0.7f;

    /// <summary>How far below the line that feet stand on things may lie, since the road is seen a little from above.</summary>
    private const float Give = 0.06f;

    /// <summary>What sways less than so many degrees is too firm to sprawl.</summary>
    private const float LooseSway = 8;

    private static readonly Pose Startled = new() { ["arm-front"] = -45, ["arm-back"] = -60, ["head"] = -14, ["jaw"] = 20 };
    private static readonly Pose Jarred = new() { ["arm-front"] = -65, ["arm-back"] = -40, ["head"] = 10, ["jaw"] = 6 };
    /// <summary>
    /// Names no arms, so by 0.8 of the clip Flailing has faded them back to 0, and Sprawl's turns
    /// count from there.
    /// </summary>
    private static readonly Pose Limp = new() { ["head"] = -8, ["jaw"] = 20 };

    private readonly Losing _losing = new(rig);

    /// <summary>Heavy ones take longer.</summary>
    private float Seconds => Math.Clamp(0.7f + rig.Look.Mass / 250, 0.8f, 1.3f);

    private string[] Trunk => field ??= [.. new[] { "torso", "head" }.Where(rig.Has)];

    /// <summary>The trunk, and all on it that neither gives way nor comes off.</summary>
    private string[] Firm => field ??=
        [.. rig.WithLoad("torso").Except(rig.Parts("").Where(IsLoose).Concat(_losing.Parts).Concat(rig.Look.Lives.Keys.Except(Trunk)).SelectMany(rig.WithLoad))];

    public Clip Fall()
    {
        // Crash adds a whole turn to the one it found: a rest at -160 becomes -520, which lies the
        // same but spins once more on the way.
        var clip = rig.Look.Fall switch
        {
            FallWay.Back => Topple(Lying(-115, -75), hop: 0.1f),
            FallWay.Nose => Topple(Lying(25, 80), hop: 0.15f),
            FallWay.Flip => Topple(Lying(-195, -135), hop: 0.55f),
            FallWay.Crash => Topple(Lying(-190, -130) - 360, hop: 0.2f),
            FallWay.Slump => Slump(),
            _ => Deflate(),
        };
        foreach (var part in _losing.Flames)
            clip.Active(part, (0, true), (0.08f, false), (0.16f, true), (0.22f, false), (0.4f, true), (0.46f, false));
        if (rig.Moves("eyes"))
            clip.Scale("eyes", (0, 1, 1), (0.1f, 1.2f, 1.25f), (Impact - 0.05f, 1.1f, 1.1f), (Impact + 0.05f, 1, 0.15f));
        return clip.Call(0, nameof(Corpse.Drop));
    }

    /// <summary>The head hops off and rolls away; the rest feels for it, then sits down and gives up.</summary>
    public Clip LoseHead() => Clip.Once("lose head", 1.1f).Traced(Keys, at =>
    {
        var pose = rig.Own(Between(at,
            (0, []),
            (0.12f, new Pose { ["torso"] = new(-14, 0, 0, 0.06f), ["arm-front"] = -50, ["arm-back"] = -60 }),
            (0.35f, new Pose { ["torso"] = 12, ["arm-front"] = -20, ["arm-back"] = -55 }),
            (0.55f, new Pose { ["torso"] = -8, ["arm-front"] = -60, ["arm-back"] = -15 }),
            (0.78f, new Pose { ["torso"] = new(6, 0, 0, 0.08f), ["arm-front"] = -25, ["arm-back"] = -20 }),
            (1, new Pose { ["torso"] = new(-16, 0, 0, 0.03f), ["arm-front"] = 24, ["arm-back"] = 30 })));
        var sat = Ease.InQuad(Within(at, 0.58f, 0.76f));
        foreach (var (index, leg) in rig.Legs.Index())
            pose[leg.Name] = float.Lerp(leg.Standing(0, 0).Turn * Within(at, 0, 0.1f), leg.Outstretched - 6 * index, sat);
        // The lowest point of legs or torso decides how far the figure is shifted, so it neither
        // floats nor sinks as it sits down. Once seated, both may lie 0.12 below the line. It
        // needs legs, as Min throws on an empty sequence.
        var bottom = MathF.Min(rig.Legs.Min(leg => rig.Heights(leg.Name, pose).Bottom) + 2 * Give * sat, rig.Heights("torso", pose).Bottom + 2 * Give);
        pose[Rig.Whole] = new Bend(0, 0.2f * sat, 0.06f * Arc(Within(at, 0.76f, 0.9f)) - bottom);
        return pose;
    }).Call(0, nameof(RollingHead.Roll)).Call(0, nameof(Corpse.Drop));

    private Clip Topple(float turn, float hop)
    {
        // Solved once for the last moment and then blended in: three quarters of each turn by the
        // impact, the rest with a bounce until 0.95. Solving it at each step could make limbs jump
        // between turns.
        var sprawl = Sprawl(Toppled(1, turn, hop));
        return Clip.Once("die", Seconds).Traced(Keys, at => _losing.Scatter(Toppled(at, turn, hop) + sprawl * Sprawled(at), at));

        static float Sprawled(float at) => 0.75f * Ease.InQuad(Within(at, 0.15f, Impact)) + 0.25f * Ease.OutBounce(Within(at, Impact, 0.95f));
    }

    private Pose Toppled(float at, float turn, float hop)
    {
        var bounce = Arc(Within(at, Impact, Settled));
        var fallen = Within(at, 0, Impact);
        // Small turns speed up until the impact, as something tipping over does. Large ones ease
        // in and out, but are cut at 0.9 of the curve so that they still move on landing; dividing
        // by the value there makes them reach exactly 1.
        var tipped = MathF.Abs(turn) > 130 ? Ease.InOutSine(fallen * 0.9f) / Ease.InOutSine(0.9f) : Ease.InQuad(fallen);
        var pose = Flailing(at);
        pose[Rig.Whole] = Rig.TurnAbout(rig.Body.Center, turn * tipped - MathF.Sign(turn) * 9 * bounce) + new Bend(X: -MathF.Sign(turn) * 0.35f * tipped);
        // The support passes from the feet to the body's outline with the square of the fall:
        // halfway down, the outline counts for a quarter. Without legs there is nothing to stand
        // on, so the correction itself grows from 0 and the figure sinks from where it hung.
        var onFeet = rig.Legs.Select(leg => rig.Heights(leg.Name, pose).Bottom).Append(Bottom(pose)).Min();
        var bottom = rig.Legs.Count == 0 ? Bottom(pose) * fallen : float.Lerp(onFeet, Bottom(pose), fallen * fallen);
        pose[Rig.Whole] += new Bend(Y: hop * Arc(fallen) + 0.12f * bounce - bottom * Within(at, 0, 0.1f));
        return pose;
    }

    /// <summary>The further turns by which limbs and loose things sink to the ground, and none of them into it.</summary>
    private Pose Sprawl(Pose lying)
    {
        var sprawl = new Pose();
        var gone = _losing.Parts.SelectMany(rig.WithLoad).ToList();
        foreach (var part in rig.Parts("").Where(IsLoose).Except(gone))
        {
            var load = rig.WithLoad(part).Except(gone).ToList();
            var staysUp = part.StartsWith("leg-", StringComparison.Ordinal) && rig.Look.Fall == FallWay.Flip;
            // Tries 31 turns from -120 to 120 degrees and takes the cheapest. Depth beyond Give
            // costs six times its size, height costs its size, and the turn costs its square: 56
            // degrees cost 0.448 for a leg, but 0.196 for an arm. Parts settled before are already
            // in the pose, so their order matters.
            sprawl[part] = Enumerable.Range(-15, 31).Select(step => step * 8f).MinBy(turn =>
            {
                var pose = lying + sprawl + new Pose { [part] = turn };
                var heights = load.ConvertAll(piece => rig.Heights(piece, pose));
                var strain = turn * turn / (part.StartsWith("leg-", StringComparison.Ordinal) ? 7000 : 16000);
                return 6 * MathF.Max(0, -Give - heights.Min(piece => piece.Bottom)) + (staysUp ? 0 : heights.Max(piece => piece.Top)) + strain;
            });
        }
        return sprawl;
    }

    private bool IsLoose(string part) =>
        part.StartsWith("arm-", StringComparison.Ordinal) || part.StartsWith("leg-", StringComparison.Ordinal) || part.StartsWith("wing-", StringComparison.Ordinal) || rig.Look.Sways.GetValueOrDefault(part) >= LooseSway;

    private Clip Slump() => Clip.Once("die", Seconds).Traced(Keys, at =>
    {
        var pose = Flailing(at) + Between(at,
            (0, []),
            (0.15f, new Pose { ["torso"] = new(-4, 0, 0.12f, -0.07f) }),
            (Impact, new Pose { ["torso"] = new(4, 0, -0.1f, 0.16f), ["head"] = 10 }),
            (Settled, new Pose { ["torso"] = new(2, 0, -0.06f, 0.06f), ["head"] = 26 }),
            (1, new Pose { ["torso"] = new(3, 0, -0.1f, 0.1f), ["head"] = 32 }));
        // On wheels the torso follows the ground both ways: 0.2 above it, it is lowered by 0.2.
        // Others are only lifted out of it: at 0.2 nothing happens, at -0.05 the torso rises by
        // 0.05.
        var sinking = rig.Look.Gait == Gait.Roll ? rig.Heights("torso", pose).Bottom : MathF.Min(0, rig.Heights("torso", pose).Bottom);
        pose["torso"] += new Bend(Y: -sinking * Ease.InQuad(Within(at, 0.15f, Impact)));
        return _losing.Scatter(pose, at);
    });

    /// <summary>It swells once more, then loops away backwards, ever smaller.</summary>
    private Clip Deflate()
    {
        var clip = Clip.Once("die", Seconds).Traced(Keys, Flailing);
        for (var key = 0; key <= Keys; key++)
        {
            var at = (float)key / Keys;
            var flown = Within(at, 0.12f, 0.9f);
            var size = (1 + 0.25f * Within(at, 0, 0.1f)) * (1 - flown);
            var loop = new Vector2(1.2f * flown + 0.4f * Wave(2 * flown), 0.9f * flown + 0.4f * (1 - Wave(2 * flown + 0.25f)));
            // The centre is scaled along with the figure, and the height lost by shrinking is
            // added back, so it spins about its middle instead of dropping towards its origin. At
            // 0.9 the size reaches 0 and stays there.
            var bend = Rig.TurnAbout(rig.Body.Center * size, 720 * flown) + new Bend(0, loop.X, loop.Y + rig.Body.Center.Y * (1 - size));
            clip.Turn(Rig.Whole, (at, bend.Turn)).Move(Rig.Whole, (at, bend.X, bend.Y)).Scale(Rig.Whole, (at, size));
        }
        return clip;
    }

    /// <summary>Of the turns between two, the one that lays its body lowest.</summary>
    private float Lying(int from, int to) => Enumerable.Range(0, (to - from) / 5 + 1).Select(step => from + 5f * step).MinBy(turn =>
    {
        // Both ends of the range are tried, in steps of 5: from -115 to -75 that makes nine turns.
        // Two heights are added up in the score, so the ground is taken off twice.
        var pose = Flailing(1);
        pose[Rig.Whole] = Rig.TurnAbout(rig.Body.Center, turn);
        return Trunk.Average(part => rig.Heights(part, pose).Top) + rig.Heights("torso", pose).Bottom - 2 * Bottom(pose);
    });

    /// <summary>The height of the ground if its trunk lay on it.</summary>
    private float Bottom(Pose pose) => Firm.Min(part => rig.Heights(part, pose).Bottom + (Trunk.Contains(part) ? Give : 3 * Give));

    private Pose Flailing(float at)
    {
        var pose = rig.Own(Between(at, (0, []), (0.2f, Startled), (Impact + 0.05f, Jarred), (0.8f, Limp)));
        pose["head"] *= MathF.Sqrt(rig.Suppleness);
        // Swings are 0 at both ends, so the clip starts as drawn and ends still. At 0.1 they are
        // widest, with 0.9 of 34 degrees, or 30.6; the shift by index keeps the limbs out of step.
        var fading = Within(at, 0, 0.1f) * (1 - at);
        foreach (var (index, limb) in rig.Parts("leg-").Concat(rig.Parts("wing-")).Index())
            pose[limb] = 34 * fading * Wave(3 * at + 0.37f * index) - 12 * Arc(at);
        return pose + rig.Swayed(delay => 2.5f * fading * Wave(2.5f * at - delay));
    }
}
