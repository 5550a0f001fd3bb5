namespace Zorvel.Content.Showcases;

/// <summary>Sets one visible thing up in a known state, for tests, for pictures and for people who want to see it.</summary>
public abstract class Showcase
{
    /// <summary>What must be loaded before it is built.</summary>
    public abstract IReadOnlyList<string> Drawings { get; }

    /// <summary>The root objects, with a camera among them.</summary>
    public abstract IEnumerable<Node> Build(World world);

    /// <summary>Those of their classes, without the last word.</summary>
    public static IEnumerable<string> Names => Kinds.Select(NameOf).Order();

    private static IEnumerable<Type> Kinds =>
        typeof(Showcase).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Showcase)) && !type.IsAbstract);

    /// <summary>By the name of its class, with or without the last word.</summary>
    public static Showcase Find(string name) =>
        Kinds.FirstOrDefault(type => type.Name == name || NameOf(type) == name) is { } kind
            ? (Showcase)Activator.CreateInstance(kind)!
            : throw new ArgumentException($"There is no showcase {name}.");

    private static string NameOf(Type kind) => kind.Name.EndsWith(nameof(Showcase)) ? kind.Name[..^nameof(Showcase).Length] : kind.Name;
}
