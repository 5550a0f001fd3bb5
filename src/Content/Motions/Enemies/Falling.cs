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

    private static readonly Pose Startled = new() { ["arm-front"] = -45, ["arm-back"] = -60, ["head"] = -14, ["jaw"] = 20 };
    private static readonly Pose Jarred = new() { ["arm-front"] = -65, ["arm-back"] = -40, ["head"] = 10, ["jaw"] = 6 };
    private static readonly Pose Limp = new() { ["arm-front"] = 14, ["arm-back"] = -22, ["head"] = -8, ["jaw"] = 20 };

    /// <summary>Heavy ones take longer.</summary>
    private float Seconds => Math.Clamp(0.7f + rig.Look.Mass / 250, 0.8f, 1.3f);

    public Clip Fall()
    {
        var clip = rig.Look.Fall switch
        {
            FallWay.Back => Topple(Lying(-135, -75), hop: 0.1f),
            FallWay.Nose => Topple(Lying(35, 95), hop: 0.15f),
            FallWay.Flip => Topple(Lying(-195, -165), hop: 0.55f),
            FallWay.Crash => Topple(Lying(-190, -130) - 360, hop: 0.2f),
            FallWay.Slump => Slump(),
            _ => Pop(),
        };
        foreach (var (part, _) in rig.Look.Lives.Where(life => life.Value is Fidget.Flicker))
            clip.Active(part, (0, true), (0.08f, false), (0.16f, true), (0.22f, false), (0.4f, true), (0.46f, false));
        return clip.Scale("eyes", (0, 1, 1), (0.1f, 1.2f, 1.25f), (Impact - 0.05f, 1.1f, 1.1f), (Impact + 0.05f, 1, 0.15f)).Call(0, nameof(Corpse.Drop));
    }

    /// <summary>The head hops off and rolls away; the rest feels for it, then sits down and gives up.</summary>
    public Clip LoseHead() => Clip.Once("lose head", 1.1f).Traced(Keys, at =>
    {
        var pose = rig.Own(Between(at,
            (0, []),
            (0.12f, new Pose { ["torso"] = new(-14, 0, 0, 0.06f), ["arm-front"] = -50, ["arm-back"] = -60 }),
            (0.35f, new Pose { ["torso"] = 12, ["arm-front"] = -20, ["arm-back"] = -55 }),
            (0.55f, new Pose { ["torso"] = -8, ["arm-front"] = -60, ["arm-back"] = -15 }),
            (0.78f, new Pose { ["torso"] = new(-6, 0, 0, 0.08f), ["arm-front"] = -20, ["arm-back"] = -20 }),
            (1, new Pose { ["torso"] = new(22, 0, 0, 0.03f), ["arm-front"] = 26, ["arm-back"] = 22 })));
        var sat = Ease.InQuad(Within(at, 0.58f, 0.76f));
        foreach (var (index, leg) in rig.Legs.Index())
            pose[leg.Name] = leg.Treading(0, 0).Turn * Within(at, 0, 0.1f) - sat * (80 - 12 * index);
        pose[Rig.Whole] = new Bend(0, 0.2f * sat, 0.06f * Arc(Within(at, 0.76f, 0.9f)) - rig.Legs.Min(leg => rig.Lowest(leg.Name, pose).Y));
        return pose;
    }).Call(0, nameof(RollingHead.Roll)).Call(0, nameof(Corpse.Drop));

    private Clip Topple(float turn, float hop) => Clip.Once("die", Seconds).Traced(Keys, at =>
    {
        var bounce = Arc(Within(at, Impact, Settled));
        var fallen = Within(at, 0, Impact);
        var tipped = MathF.Abs(turn) > 150 ? Ease.InOutSine(fallen * 0.9f) / Ease.InOutSine(0.9f) : Ease.InQuad(fallen);
        var pose = Flailing(at);
        pose[Rig.Whole] = Rig.TurnAbout(rig.Body.Center, turn * tipped - MathF.Sign(turn) * 9 * bounce) + new Bend(X: -MathF.Sign(turn) * 0.45f * tipped);
        pose[Rig.Whole] += new Bend(Y: hop * Arc(fallen) + 0.12f * bounce - Bottom(pose, fallen) * Within(at, 0, 0.1f));
        return Losing(pose, at, rig.Look.Loses.Where(part => part != "head"));
    });

    private Clip Slump() => Clip.Once("die", Seconds).Traced(Keys, at =>
    {
        var pose = Flailing(at) + Between(at,
            (0, []),
            (0.15f, new Pose { ["torso"] = new(-4, 0, 0.12f, -0.07f) }),
            (Impact, new Pose { ["torso"] = new(4, 0, -0.1f, 0.16f), ["head"] = 10 }),
            (Settled, new Pose { ["torso"] = new(2, 0, -0.06f, 0.06f), ["head"] = 26 }),
            (1, new Pose { ["torso"] = new(3, 0, -0.1f, 0.1f), ["head"] = 32 }));
        var sinking = rig.Look.Gait == Gait.Roll ? rig.Lowest("torso", pose).Y : MathF.Min(0, rig.Lowest("torso", pose).Y);
        pose["torso"] += new Bend(Y: -sinking * Ease.InQuad(Within(at, 0.15f, Impact)));
        return Losing(pose, at, rig.Look.Loses);
    });

    private Clip Pop() => Clip.Once("die", Seconds)
        .Traced(Keys, at => Losing([], at, rig.Parts("leg-").Where(leg => rig.Carrier(leg) == Rig.Whole)))
        .Scale("torso", (0, 1.1f), (0.07f, 1.35f), (0.14f, 0, Ease.InQuad)).Active("torso", (0, true), (0.14f, false));

    /// <summary>Of the turns between two, the one that lays its body lowest.</summary>
    private float Lying(int from, int to) => Enumerable.Range(0, (to - from) / 5 + 1).Select(step => from + 5f * step).MinBy(turn =>
    {
        var pose = Flailing(1);
        pose[Rig.Whole] = Rig.TurnAbout(rig.Body.Center, turn);
        return -Bottom(pose, 1);
    });

    /// <summary>The height of its lowest point. Its legs carry it only at first; loose things may lie before it on the road.</summary>
    private float Bottom(Pose pose, float fallen)
    {
        var trunk = new[] { "torso", "head" }.Where(rig.Has).Min(part => rig.Lowest(part, pose).Y);
        var all = rig.Drawing.Parts.Where(part => part.Parent == null && part.Name != "").Min(part => rig.Lowest(part.Name, pose).Y);
        return float.Lerp(MathF.Min(all, trunk), MathF.Min(all + 0.2f, trunk + 0.06f), fallen);
    }

    private Pose Flailing(float at)
    {
        var pose = rig.Own(Between(at, (0, []), (0.2f, Startled), (Impact + 0.05f, Jarred), (0.8f, Limp)));
        pose["head"] *= MathF.Sqrt(rig.Suppleness);
        var fading = Within(at, 0, 0.1f) * (1 - at);
        foreach (var (index, limb) in rig.Parts("leg-").Concat(rig.Parts("wing-")).Index())
            pose[limb] = 34 * fading * Wave(3 * at + 0.37f * index) - 12 * Arc(at);
        return pose + rig.Swayed(delay => 2.5f * fading * Wave(2.5f * at - delay));
    }

    /// <summary>Lets parts fly on their own, whatever their carriers do.</summary>
    private Pose Losing(Pose pose, float at, IEnumerable<string> parts)
    {
        foreach (var (index, part) in parts.Index())
        {
            var flown = Within(at, 0, 0.62f + 0.07f * (index % 4));
            var side = index % 2 == 0 ? 1 : -1;
            var alone = new Pose { [part] = -side * (140 + 55 * index) * Ease.OutSine(flown) };
            var lift = float.Lerp(0, -rig.Lowest(part, alone).Y, Ease.InQuad(flown)) + (0.9f + 0.15f * index) * Arc(flown);
            var place = rig.Pivot(part) + new Vector2(side * (0.9f + 0.25f * index) * Ease.OutSine(flown) + (side > 0 ? 0.5f * flown : 0), lift);
            Matrix3x2.Invert(rig.Moved(rig.Carrier(part), pose), out var intoCarrier);
            var shift = Vector2.Transform(place, intoCarrier) - rig.Pivot(part);
            pose[part] = new Bend(alone[part].Turn - TurnOf(rig.Carrier(part), pose), shift.X, shift.Y);
        }
        return pose;
    }

    private float TurnOf(string part, Pose pose) => pose[part].Turn + (part == Rig.Whole ? 0 : TurnOf(rig.Carrier(part), pose));
}
