using System.Collections;

namespace Engine;

/// <summary>A named moment of a motion, by joint: <c>new Pose { ["leg-front"] = 25, ["torso"] = (3, 0, -0.04f) }</c>.</summary>
public sealed class Pose : IEnumerable<KeyValuePair<string, Bend>>
{
    private readonly Dictionary<string, Bend> _joints = [];

    public Pose()
    {
    }

    /// <summary>Another pose to change in some joints.</summary>
    public Pose(Pose other) => _joints = new Dictionary<string, Bend>(other._joints);

    public Bend this[string joint]
    {
        get => _joints.GetValueOrDefault(joint);
        set => _joints[joint] = value;
    }

    /// <summary>The same motion, stronger or weaker; below 0 it leans the other way.</summary>
    public static Pose operator *(Pose pose, float strength)
    {
        var result = new Pose();
        foreach (var (joint, bend) in pose._joints)
            result[joint] = bend * strength;
        return result;
    }

    /// <summary>Both motions at once.</summary>
    public static Pose operator +(Pose one, Pose other)
    {
        var result = new Pose(one);
        foreach (var (joint, bend) in other._joints)
            result[joint] += bend;
        return result;
    }

    /// <summary>The same, but for the joints that the other pose names.</summary>
    public Pose With(Pose other)
    {
        var result = new Pose(this);
        foreach (var (joint, bend) in other._joints)
            result[joint] = bend;
        return result;
    }

    /// <summary>The same, leaving some joints alone.</summary>
    public Pose Without(params IEnumerable<string> joints)
    {
        var result = new Pose(this);
        foreach (var joint in joints)
            result._joints.Remove(joint);
        return result;
    }

    public IEnumerator<KeyValuePair<string, Bend>> GetEnumerator() => _joints.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}

/// <summary>
/// How a joint differs from its drawing at rest: turned by degrees, moved, squashed (flatter and wider by that part;
/// below 0 stretched). In a pose, a number is a turn and three numbers are a turn and a move.
/// </summary>
public readonly record struct Bend(float Turn = 0, float X = 0, float Y = 0, float Squash = 0)
{
    public static implicit operator Bend(float turn) => new(turn);

    public static implicit operator Bend((float Turn, float X, float Y) bend) => new(bend.Turn, bend.X, bend.Y);

    public static Bend operator +(Bend one, Bend other) =>
        new(one.Turn + other.Turn, one.X + other.X, one.Y + other.Y, one.Squash + other.Squash);

    public static Bend operator *(Bend bend, float strength) =>
        new(bend.Turn * strength, bend.X * strength, bend.Y * strength, bend.Squash * strength);
}
