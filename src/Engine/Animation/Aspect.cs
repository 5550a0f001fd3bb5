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
