using System.Numerics;

namespace Engine;

/// <summary>What of an object a track changes; equal aspects of one object share a channel.</summary>
internal abstract record Aspect
{
    public static readonly Aspect Turn = new TurnAspect();
    public static readonly Aspect Move = new MoveAspect();
    public static readonly Aspect Scale = new ScaleAspect();
    public static readonly Aspect Active = new ActiveAspect();

    /// <summary>Changes at its keys, with nothing between.</summary>
    public virtual bool IsStep => false;

    /// <summary>None if the object lacks what is to be changed.</summary>
    public abstract Channel? Open(Node node);

    private sealed record TurnAspect : Aspect
    {
        public override Channel Open(Node node) => new TurnChannel(node);
    }

    private sealed record MoveAspect : Aspect
    {
        public override Channel Open(Node node) => new MoveChannel(node);
    }

    private sealed record ScaleAspect : Aspect
    {
        public override Channel Open(Node node) => new ScaleChannel(node);
    }

    private sealed record ActiveAspect : Aspect
    {
        public override bool IsStep => true;

        public override Channel Open(Node node) => new ActiveChannel(node);
    }
}

/// <summary>A property of a component, found by its name when the clip first plays.</summary>
internal sealed record PropertyAspect<TComponent, TValue>(string Name) : Aspect where TComponent : Component
{
    private readonly List<TValue> _things = [];

    public override bool IsStep => typeof(TValue) != typeof(float) && typeof(TValue) != typeof(Color);

    /// <summary>Things that are no numbers, by the number that stands for each in the keys.</summary>
    public IReadOnlyList<TValue> Things => _things;

    public bool Equals(PropertyAspect<TComponent, TValue>? other) => other?.Name == Name;

    public override int GetHashCode() => HashCode.Combine(typeof(TComponent), Name);

    public Vector4 ToVector(TValue value)
    {
        if (value is float number)
            return new Vector4(number);
        if (value is Color color)
            return color.AsVector();
        _things.Add(value);
        return new Vector4(_things.Count - 1);
    }

    public override Channel? Open(Node node) =>
        node.Get<TComponent>() is { } component ? new PropertyChannel<TComponent, TValue>(component, Name) : null;
}
