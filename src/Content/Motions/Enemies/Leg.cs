using System.Numerics;

namespace Zorvel.Content.Motions.Enemies;

/// <summary>A leg in one piece, whose sole rolls over the ground without sliding.</summary>
public sealed class Leg
{
    /// <summary>How far a leg may be drawn out of the body before a gap opens.</summary>
    public const float Play = 0.03f;

    /// <summary>A foot that is drawn higher than this is in mid step.</summary>
    private const float Lifted = 0.07f;

    /// <summary>So is the leg of a runner that slants by more degrees than this.</summary>
    private const float Striding = 28;

    private const float MostSinking = 0.07f;
    private const float MostRising = 0.13f;
    private const int RollingSteps = 8;

    private readonly Vector2[] _outline;

    /// <summary>The turn at which it carries the body.</summary>
    private readonly float _upright;

    /// <summary>Far feet stand a little higher in the picture.</summary>
    private readonly float _ground;

    private Leg(Rig rig, string name, bool runs)
    {
        (Name, Hip) = (name, rig.Pivot(name));
        _outline = Array.ConvertAll(rig.Outline(name), point => point - Hip);
        var sole = Hip.Y - Depth(0);
        var down = Angles.Between(Angles.Of(Foot()), -90);
        _upright = sole > Lifted || (runs && MathF.Abs(down) > Striding) ? down : 0;
        _ground = _upright == 0 ? sole : 0;
        Swing = (Farthest(-1, rig.Look.Swing), Farthest(1, rig.Look.Swing));
    }

    public string Name { get; }

    public Vector2 Hip { get; }

    /// <summary>The turn at which it lies ahead of one who sits.</summary>
    public float Outstretched => Angles.Between(Angles.Of(Foot()), 180);

    public float Length => Depth(_upright);

    /// <summary>How far it turns ahead and back in a step: less than wanted where that would take its hip too far down or up.</summary>
    public (float Ahead, float Back) Swing { get; }

    /// <summary>The part of the cycle by which it is ahead of the first leg.</summary>
    public float Phase { get; private set; }

    /// <summary>One that is drawn in mid step keeps a little of its slant when it stands.</summary>
    private float Stance => Math.Clamp(-_upright / 3, -16, 16);

    /// <summary>From front to back, each out of step with its neighbours.</summary>
    public static Leg[] AllOf(Rig rig, Step step)
    {
        var names = rig.Parts("leg-").ToList();
        var runs = names.Count == 2 && step.Leap > 0;
        Leg[] legs = [.. names.Select(name => new Leg(rig, name, runs)).OrderBy(leg => leg.Hip.X + leg.Foot().X)];
        foreach (var (index, leg) in legs.Index())
        {
            var isNear = leg.Name.StartsWith("leg-front", StringComparison.Ordinal);
            leg.Phase = step.IsBounding ? index / 2 * 0.45f + (isNear ? 0 : 0.07f)
                : legs.Length == 4 ? (leg.Name is "leg-front" or "leg-back-2" ? 0 : 0.5f)
                : legs.Length == 2 ? (isNear ? 0 : 0.5f)
                : index % 2 * 0.5f;
        }
        return legs;
    }

    /// <summary>How far back the ground moves under the hip while the leg turns so far from upright.</summary>
    public float Rolled(float turn) =>
        Enumerable.Range(0, RollingSteps).Average(step => Depth(_upright + turn * (step + 0.5f) / RollingSteps)) * turn * Angles.ToRadians;

    /// <summary>With its sole on the ground, turned from upright, and so far back from where it stands at rest.</summary>
    public Bend Treading(float turn, float back) =>
        new(_upright + turn, back - Rolled(turn), _ground + Depth(_upright + turn) - Hip.Y);

    /// <summary>The same, with the turn that leaves the hip where it is wanted.</summary>
    public Bend Standing(float hipShift, float back) =>
        Treading(Stance + Math.Clamp((back - hipShift) / Length * Angles.ToDegrees, -30, 30), Rolled(Stance) + back);

    private float Farthest(int side, float wanted) => side * Enumerable.Range(0, (int)wanted + 1)
        .TakeWhile(turn => Depth(_upright + side * turn) - Length is > -MostSinking and < MostRising).Last();

    private float Depth(float turn)
    {
        var (sine, cosine) = MathF.SinCos(turn * Angles.ToRadians);
        return -_outline.Min(point => point.X * sine + point.Y * cosine);
    }

    /// <summary>The middle of its far end, seen from the hip.</summary>
    private Vector2 Foot()
    {
        var length = _outline.Max(point => point.Length());
        var end = _outline.Where(point => point.Length() > length * 0.7f).ToList();
        return (end.Aggregate(Vector2.Min) + end.Aggregate(Vector2.Max)) / 2;
    }
}
