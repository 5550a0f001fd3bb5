namespace Zorvel.Content.Showcases;

/// <summary>Sets one visible thing up in a known state, for tests, for pictures and for people who want to see it.</summary>
public abstract class Showcase
{
    /// <summary>What must be loaded before it is built.</summary>
    public abstract IReadOnlyList<string> Drawings { get; }

    /// <summary>The root objects, with a camera among them.</summary>
    public abstract IEnumerable<Node> Build(World world);
}
