using System.Numerics;

namespace Engine;

/// <summary>
/// A motion for any object tree that has its joints. Times are parts of its length, so a clip can be made slower
/// without touching its keys; what it has no track for, it leaves alone. An empty path is the animated object itself.
/// </summary>
public sealed class Clip
{
    private readonly List<Track> _tracks = [];
    private readonly List<Track> _posed = [];
    private readonly List<(float At, Easing? Easing)> _rests = [];
    private readonly List<ClipEvent> _events = [];

    private Clip(string name, float seconds, bool isLoop) => (Name, Length, IsLoop) = (name, seconds, isLoop);

    public string Name { get; }

    /// <summary>In seconds.</summary>
    public float Length { get; }

    public bool IsLoop { get; }

    /// <summary>Of the finished clip, without what only came with a pose and changes nothing.</summary>
    internal Track[] Tracks => field ??= [.. _tracks.Where(static track => !track.IsIdle)];

    internal List<ClipEvent> Events => _events;

    /// <summary>Runs on from its last key into its first one.</summary>
    public static Clip Loop(string name, float seconds) => new(name, seconds, true);

    /// <summary>Plays once and holds its last pose.</summary>
    public static Clip Once(string name, float seconds) => new(name, seconds, false);

    /// <summary>A key pose; the easing says how it is reached.</summary>
    public Clip Pose(float at, Pose pose, Easing? easing = null)
    {
        foreach (var (joint, bend) in pose)
        {
            FindPosed(joint, Aspect.Turn).Add(at, new Vector4(bend.Turn), easing);
            FindPosed(joint, Aspect.Move).Add(at, new Vector4(bend.X, bend.Y, 0, 0), easing);
            FindPosed(joint, Aspect.Scale).Add(at, new Vector4(1 + bend.Squash, 1 - bend.Squash, 0, 0), easing);
        }
        return this;
    }

    /// <summary>A key at which every joint that a pose names is as drawn.</summary>
    public Clip Rest(float at, Easing? easing = null)
    {
        _rests.Add((at, easing));
        foreach (var track in _posed)
            track.AddRest(at, easing);
        return this;
    }

    /// <summary>Turns a joint, in degrees from its rest.</summary>
    public Clip Turn(string path, params KeyFrame[] keys) => Add(path, Aspect.Turn, keys);

    /// <summary>Moves a joint from its rest.</summary>
    public Clip Move(string path, params PointFrame[] keys) => Add(path, Aspect.Move, keys);

    /// <summary>Sizes a joint in width and height, as parts of its size at rest.</summary>
    public Clip Scale(string path, params PointFrame[] keys) => Add(path, Aspect.Scale, keys);

    public Clip Scale(string path, params KeyFrame[] keys) =>
        Add(path, Aspect.Scale, [.. keys.Select(key => new PointFrame(key.At, key.Value, key.Value, key.Easing))]);

    /// <summary>Switches an object on and off.</summary>
    public Clip Active(string path, params (float At, bool Value)[] keys)
    {
        foreach (var (at, value) in keys)
            Find(path, Aspect.Active).Add(at, new Vector4(value ? 1 : 0));
        return this;
    }

    /// <summary>
    /// Changes a property of a component: <c>Set&lt;CircleCollider&gt;("Foot", nameof(CircleCollider.Radius), (0, 1), …)</c>.
    /// </summary>
    public Clip Set<TComponent>(string path, string property, params KeyFrame[] keys) where TComponent : Component =>
        Add(path, new PropertyAspect<TComponent, float>(property), keys);

    /// <summary>The same for colours, which blend, and for whole numbers, sprites and other things, which change at their key.</summary>
    public Clip Set<TComponent, TValue>(string path, string property, params (float At, TValue Value)[] keys)
        where TComponent : Component
    {
        var track = Find(path, new PropertyAspect<TComponent, TValue>(property));
        var aspect = (PropertyAspect<TComponent, TValue>)track.Aspect;
        foreach (var (at, value) in keys)
            track.Add(at, aspect.ToVector(value));
        return this;
    }

    /// <summary>Lets all that a joint does come later, as loose and heavy things do.</summary>
    public Clip Lag(string path, float by)
    {
        foreach (var track in _tracks.Where(track => track.Path == path))
            track.Lag = by;
        return this;
    }

    /// <summary>
    /// Calls an operation, by name, of the components beside the animation or on the nearest object above it that has
    /// one; with a whole number or a text, if it takes one.
    /// </summary>
    public Clip Call(float at, string operation, object? argument = null)
    {
        _events.Add(new ClipEvent(at, operation, argument));
        return this;
    }

    public override string ToString() => Name;

    private Clip Add(string path, Aspect aspect, KeyFrame[] keys)
    {
        foreach (var key in keys)
            Find(path, aspect).Add(key.At, new Vector4(key.Value), key.Easing);
        return this;
    }

    private Clip Add(string path, Aspect aspect, PointFrame[] keys)
    {
        foreach (var key in keys)
            Find(path, aspect).Add(key.At, new Vector4(key.X, key.Y, 0, 0), key.Easing);
        return this;
    }

    private Track FindPosed(string joint, Aspect aspect)
    {
        var track = Find(joint, aspect);
        if (_posed.Contains(track))
            return track;
        _posed.Add(track);
        foreach (var (at, easing) in _rests)
            track.AddRest(at, easing);
        return track;
    }

    private Track Find(string path, Aspect aspect)
    {
        if (_tracks.Find(track => track.Path == path && track.Aspect == aspect) is { } known)
            return known;
        var track = new Track(path, aspect, IsLoop);
        _tracks.Add(track);
        return track;
    }
}

/// <summary>A value at a part of a clip's length, written as <c>(0.5f, 25)</c>; an easing says how it is reached.</summary>
public readonly record struct KeyFrame(float At, float Value, Easing? Easing = null)
{
    public static implicit operator KeyFrame((float At, float Value) key) => new(key.At, key.Value);

    public static implicit operator KeyFrame((float At, float Value, Easing Easing) key) =>
        new(key.At, key.Value, key.Easing);
}

/// <summary>A pair of values at a part of a clip's length, written as <c>(0.5f, 0, 0.1f)</c>.</summary>
public readonly record struct PointFrame(float At, float X, float Y, Easing? Easing = null)
{
    public static implicit operator PointFrame((float At, float X, float Y) key) => new(key.At, key.X, key.Y);

    public static implicit operator PointFrame((float At, float X, float Y, Easing Easing) key) =>
        new(key.At, key.X, key.Y, key.Easing);
}

/// <summary>Calls an operation at a part of the clip's length.</summary>
internal sealed record ClipEvent(float At, string Operation, object? Argument);
