using System.Numerics;
using Zorvel.Data;

namespace Zorvel.Content.Motions.Enemies;

/// <summary>
/// The measures of an enemy's drawing, from which its motions are worked out: in world units from its origin, with the ground
/// at 0. Enemies look to the left, so a positive turn leans the body forward, opens the jaw and takes a leg back.
/// </summary>
public sealed class Rig
{
    /// <summary>The joint that carries all others.</summary>
    public const string Whole = "";

    private readonly Dictionary<string, Vector2[]> _outlines;

    public Rig(EnemyLook look, Drawing drawing)
    {
        (Look, Drawing) = (look, drawing);
        var box = drawing.Numbers("body");
        Origin = new Vector2(box[0] + box[2] / 2, drawing.Has("ground") ? drawing.Number("ground") : box[1] + box[3]);
        var corner = Place(new Vector2(box[0], box[1]));
        Body = new Bounds(corner with { Y = 0 }, corner with { X = -corner.X });
        _outlines = drawing.Parts.ToDictionary(static part => part.Name, part => Array.ConvertAll(part.Outline, Place));
        Step = Step.Of(look.OnFoot ?? look.Gait);
        Legs = Step == null ? [] : Leg.AllOf(this, Step);
    }

    public EnemyLook Look { get; }

    public Drawing Drawing { get; }

    /// <summary>The point of the drawing that stands at the enemy's place.</summary>
    public Vector2 Origin { get; }

    public Bounds Body { get; }

    /// <summary>How it steps, if it goes on legs.</summary>
    public Step? Step { get; }

    /// <summary>Those that it walks on.</summary>
    public IReadOnlyList<Leg> Legs { get; }

    /// <summary>How much higher than drawn it stands on straight legs.</summary>
    public float HipHeight => Legs.Count == 0 ? 0 : Legs.Min(leg => leg.Standing(0, 0).Y);

    /// <summary>A biter who stands on two legs has his hands free for a second way to attack.</summary>
    public bool MayClaw => Look is { Attack: AttackWay.Bite, Flies: false, Limbs.Count: 0 } && Legs.Count == 2 && Moves("arm-front");

    public bool MayLoseHead => Look.Loses.Contains("head");

    /// <summary>The part of a slim figure's turns that suits this one: a long body must stay level.</summary>
    public float Suppleness => Look.Gait is Gait.Roll or Gait.Slide or Gait.Crawl ? 0.2f : Math.Clamp(1.3f / (Body.Width * Body.Width), 0.25f, 1);

    public Vector2 Place(Vector2 drawn) => new Vector2(drawn.X - Origin.X, Origin.Y - drawn.Y) * Screen.Unit;

    public bool Has(string part) => Drawing.Find(part) != null;

    /// <summary>Whether it has the part, and shared motions may move it.</summary>
    public bool Moves(string part) => Has(part) && Look.Sways.GetValueOrDefault(part, 1) != 0;

    public IEnumerable<string> Parts(string kind) => Drawing.Parts.Select(part => part.Name).Where(name => name.StartsWith(kind, StringComparison.Ordinal));

    public Vector2 Pivot(string part) => part == Whole ? Vector2.Zero : Place(Drawing[part].Pivot);

    public string Carrier(string part) => Drawing[part].Parent?.Name ?? Whole;

    /// <summary>A part and all that hangs on it.</summary>
    public IEnumerable<string> WithLoad(string part) =>
        Drawing.Parts.Where(other => other.Parent?.Name == part && !other.IsHidden).SelectMany(other => WithLoad(other.Name)).Prepend(part);

    public Vector2[] Outline(string part) => _outlines.GetValueOrDefault(part) is { Length: > 0 } outline ? outline : [Pivot(part)];

    public Vector2 Middle(string part) => (Outline(part).Aggregate(Vector2.Min) + Outline(part).Aggregate(Vector2.Max)) / 2;

    /// <summary>Where a pose takes the points of a part.</summary>
    public Matrix3x2 Moved(string part, Pose pose)
    {
        var (bend, pivot) = (pose[part], Pivot(part));
        var own = Matrix3x2.CreateScale(1 + bend.Squash, 1 - bend.Squash, pivot)
            * Matrix3x2.CreateRotation(bend.Turn * Angles.ToRadians, pivot) * Matrix3x2.CreateTranslation(bend.X, bend.Y);
        return part == Whole ? own : own * Moved(Carrier(part), pose);
    }

    /// <summary>The heights of a part's lowest and highest point in a pose.</summary>
    public (float Bottom, float Top) Heights(string part, Pose pose)
    {
        var moved = Moved(part, pose);
        var (bottom, top) = (float.MaxValue, float.MinValue);
        foreach (var point in Outline(part))
        {
            var height = Vector2.Transform(point, moved).Y;
            (bottom, top) = (MathF.Min(bottom, height), MathF.Max(top, height));
        }
        return (bottom, top);
    }

    /// <summary>The bend of the whole figure that turns it about a point of its own.</summary>
    public static Bend TurnAbout(Vector2 point, float turn)
    {
        var shift = Matrix3x2.CreateRotation(turn * Angles.ToRadians, point).Translation;
        return new Bend(turn, shift.X, shift.Y);
    }

    /// <summary>
    /// A shared pose as this figure takes it: without the parts that it lacks or keeps as drawn, and with arms that point
    /// backwards turned the other way, so that a negative turn raises any arm.
    /// </summary>
    public Pose Own(Pose pose)
    {
        var own = new Pose();
        foreach (var (part, bend) in pose.Where(joint => joint.Key == Whole || Moves(joint.Key)))
            own[part] = part.StartsWith("arm-", StringComparison.Ordinal) && Middle(part).X > Pivot(part).X + 0.05f ? bend * -1 : bend;
        return own;
    }

    /// <summary>The loose parts, swung by a part of their way; those that hang on loose ones come later.</summary>
    public Pose Swayed(Func<float, float> byDelay)
    {
        var pose = new Pose();
        foreach (var (part, degrees) in Look.Sways.Where(sway => sway.Value != 0))
            pose[part] = degrees * byDelay(Look.Sways.ContainsKey(Carrier(part)) ? 0.26f : 0.14f);
        return pose;
    }

    /// <summary>How far the torso's bend takes the place where a leg joins it.</summary>
    public Vector2 HipShift(Leg leg, Pose pose) => Vector2.Transform(leg.Hip, Moved("torso", new Pose { ["torso"] = pose["torso"] })) - leg.Hip;

    /// <summary>A pose in which the whole figure leans out over its feet, which stay where they are.</summary>
    public Pose Planted(Pose pose)
    {
        var planted = new Pose(pose);
        foreach (var leg in Legs)
        {
            var hip = HipShift(leg, pose);
            var standing = leg.Standing(hip.X, -pose[Whole].X);
            planted[leg.Name] = standing with { Y = MathF.Max(standing.Y, hip.Y + HipHeight - Leg.Play) } + pose[leg.Name];
        }
        planted["torso"] += new Bend(Y: HipHeight);
        return planted;
    }
}
