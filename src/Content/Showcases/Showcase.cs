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

    /// <summary>What it can be told to show, several with commas between; empty if it judges for itself.</summary>
    public virtual IEnumerable<string> SubjectsIn(World world) => [];

    /// <summary>What it shall show, if it can show several things.</summary>
    protected string? Subject { get; private set; }

    private static IEnumerable<Type> Kinds =>
        typeof(Showcase).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Showcase)) && !type.IsAbstract);

    /// <summary>By the name of its class, with or without the last word; a subject may follow, as in "Level:farm/sky-2".</summary>
    public static Showcase Find(string name)
    {
        var words = name.Split(':', 2);
        var showcase = Create(words[0]);
        showcase.Subject = words.ElementAtOrDefault(1);
        return showcase;
    }

    private static Showcase Create(string name) =>
        Kinds.FirstOrDefault(type => type.Name == name || NameOf(type) == name) is { } kind
            ? (Showcase)Activator.CreateInstance(kind)!
            : throw new ArgumentException($"There is no showcase {name}.");

    private static string NameOf(Type kind) => kind.Name.EndsWith(nameof(Showcase), StringComparison.Ordinal) ? kind.Name[..^nameof(Showcase).Length] : kind.Name;
}
