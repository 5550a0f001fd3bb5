/*
 * Makes tweens for a node in the Tweens of its world and returns them for further setup. Motions
 * towards an end value go through To with a getter and a setter; paths, hops, punches and shakes
 * go through Along with a course worked out from the start and the part. Where a second node
 * matters, both travel as a tuple, so that the setter can read the other's present place. Wobble
 * supplies the offsets for punches and shakes.
 */
using System.Numerics;

namespace Engine;

/// <summary>Moving, turning and sizing objects. "Local" is beside the parent; all else is in the world.</summary>
public static class NodeTweens
{
    /// <summary>
    /// The static lambdas capture nothing and get the node as an argument, so their delegates can
    /// be kept and used for each call.
    /// </summary>
    public static Tween TweenPosition(this Node node, Vector2 to, float seconds) =>
        node.World.Tweens.To(node, static n => n.Position, static (n, v) => n.Position = v, to, seconds);

    /// <summary>
    /// Each write reads the position again and replaces only X, so a tween of Y can run at the same
    /// time without being overwritten.
    /// </summary>
    public static Tween TweenX(this Node node, float to, float seconds) =>
        node.World.Tweens.To(
            node, static n => n.Position.X, static (n, v) => n.Position = n.Position with { X = v }, to, seconds);

    public static Tween TweenY(this Node node, float to, float seconds) =>
        node.World.Tweens.To(
            node, static n => n.Position.Y, static (n, v) => n.Position = n.Position with { Y = v }, to, seconds);

    public static Tween TweenLocalPosition(this Node node, Vector2 to, float seconds) =>
        node.World.Tweens.To(node, static n => n.LocalPosition, static (n, v) => n.LocalPosition = v, to, seconds);

    public static Tween TweenLocalX(this Node node, float to, float seconds) =>
        node.World.Tweens.To(
            node, static n => n.LocalPosition.X, static (n, v) => n.LocalPosition = n.LocalPosition with { X = v },
            to, seconds);

    public static Tween TweenScale(this Node node, float to, float seconds) =>
        node.TweenScale(new Vector2(to), seconds);

    /// <summary>
    /// Reads and writes LocalScale, although the name has no "Local" in it.
    /// </summary>
    public static Tween TweenScale(this Node node, Vector2 to, float seconds) =>
        node.World.Tweens.To(node, static n => n.LocalScale, static (n, v) => n.LocalScale = v, to, seconds);

    /// <summary>Turns the short way to an angle.</summary>
    public static Tween TweenRotation(this Node node, float to, float seconds) =>
        node.World.Tweens.To(node, static n => n.Rotation, static (n, v) => n.Rotation = v, to, seconds, TheShortWay);

    /// <summary>
    /// Needs its own blend, because the plain one for floats would run through all the numbers
    /// between the two angles.
    /// </summary>
    public static Tween TweenLocalRotation(this Node node, float to, float seconds) =>
        node.World.Tweens.To(
            node, static n => n.LocalRotation, static (n, v) => n.LocalRotation = v, to, seconds, TheShortWay);

    /// <summary>Turns on by so many degrees, also several times around.</summary>
    public static Tween Turn(this Node node, float by, float seconds) =>
        node.World.Tweens.To(node, static n => n.LocalRotation, static (n, v) => n.LocalRotation = v, by, seconds)
            .Relative();

    /// <summary>Moves to a point counted from another object, which may itself move; ends with either.</summary>
    public static Tween TweenOffsetFrom(this Node node, Node other, Vector2 to, float seconds) =>
        node.World.Tweens.To(
            (node, other), static p => p.node.Position - p.other.Position,
            static (p, v) => p.node.Position = p.other.Position + v, to, seconds).Of(node).LinkedTo(other);

    /// <summary>
    /// The offset is added to the other node's present X at each write, so the node goes along when
    /// the other moves. The target is a tuple and no Mortal, so the tween could not tell from it
    /// that a node is gone; Of and LinkedTo therefore name the two nodes.
    /// </summary>
    public static Tween TweenXOffsetFrom(this Node node, Node other, float to, float seconds) =>
        node.World.Tweens.To(
            (node, other), static p => p.node.Position.X - p.other.Position.X,
            static (p, v) => p.node.Position = p.node.Position with { X = p.other.Position.X + v }, to, seconds)
            .Of(node).LinkedTo(other);

    /// <summary>
    /// Leaves X as it finds it, so it can run together with TweenXOffsetFrom on the same node.
    /// </summary>
    public static Tween TweenYOffsetFrom(this Node node, Node other, float to, float seconds) =>
        node.World.Tweens.To(
            (node, other), static p => p.node.Position.Y - p.other.Position.Y,
            static (p, v) => p.node.Position = p.node.Position with { Y = p.other.Position.Y + v }, to, seconds)
            .Of(node).LinkedTo(other);

    /// <summary>Follows a path at constant speed; its points are counted from another object, which may itself move.</summary>
    public static Tween Follow(this Node node, CubicPath path, Node around, float seconds) =>
        node.World.Tweens.Along(
            (node, around), static p => p.node.Position, static (p, v) => p.node.Position = p.around.Position + v,
            (_, part) => path.At(part), seconds).Of(node).LinkedTo(around);

    /// <summary>Hops to a point in one or more arcs of a height.</summary>
    public static Tween Jump(this Node node, Vector2 to, float height, int hops, float seconds) =>
        node.World.Tweens.Along(
            node, static n => n.Position, static (n, v) => n.Position = v,
            (start, part) => Vector2.Lerp(start, to, part) + new Vector2(0, height * Arc(part * hops)), seconds);

    /// <summary>Swells and comes back, like something that was hit.</summary>
    public static Tween PunchScale(
        this Node node, Vector2 by, float seconds, int vibrations = 3, float elasticity = 1) =>
        node.World.Tweens.Along(
            node, static n => n.LocalScale, static (n, v) => n.LocalScale = v,
            (start, part) => start + by * Wobble.Punch(part, vibrations, elasticity), seconds);

    /// <summary>Trembles around the local place. The vibrato counts swings a second, the randomness turns them aside.</summary>
    public static Tween ShakePosition(
        this Node node, Vector2 strength, float seconds, int vibrato = 10, float randomness = 90, bool fadeOut = true)
    {
        // The offsets are drawn here, when the tween is made, and not while it plays. Each pass,
        // and each seek back within a sequence, therefore shows the same trembling.
        var points = Wobble.Shake(node.World.LooksRandom, seconds, vibrato, randomness, fadeOut);
        return node.World.Tweens.Along(
            node, static n => n.LocalPosition, static (n, v) => n.LocalPosition = v,
            (start, part) => start + strength * Wobble.Between(points, part), seconds);
    }

    public static Tween ShakeRotation(
        this Node node, float strength, float seconds, int vibrato = 10, float randomness = 90, bool fadeOut = true)
    {
        // Drawn once as for ShakePosition, but an angle needs one number, so the course uses only
        // X of each offset and leaves Y aside.
        var points = Wobble.Shake(node.World.LooksRandom, seconds, vibrato, randomness, fadeOut);
        return node.World.Tweens.Along(
            node, static n => n.LocalRotation, static (n, v) => n.LocalRotation = v,
            (start, part) => start + strength * Wobble.Between(points, part).X, seconds);
    }

    public static void KillTweens(this Node node, bool complete = false) => node.World.Tweens.Kill(node, complete);

    /// <summary>
    /// Adds a turn to the start instead of heading for the number itself, so the last value may
    /// differ from the given angle by full turns: if Between gives 20 for 350 and 10, the tween
    /// ends at 370, not at 10.
    /// </summary>
    private static float TheShortWay(float from, float to, float part) => from + Angles.Between(from, to) * part;

    /// <summary>
    /// Height of a hop from 0 to 1, where the whole part of the argument counts the hops already
    /// done. 1.25 is a quarter into the second hop and gives 4 * 0.25 * 0.75 = 0.75; 1.5 gives the
    /// top, 1. Whole numbers give 0, so with a whole count of hops the jump ends on its target.
    /// </summary>
    private static float Arc(float hops)
    {
        var part = hops - MathF.Floor(hops);
        return 4 * part * (1 - part);
    }
}
