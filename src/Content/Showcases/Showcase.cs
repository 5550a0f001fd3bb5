namespace Zorvel.Content.Showcases;

/// <summary>Sets one visible thing up in a known state, for tests, for pictures and for people who want to see it.</summary>
public abstract class Showcase
{
    /// <summary>What must be loaded before it is built.</summary>
    public abstract IReadOnlyList<string> Drawings { get; }

    /// <summary>The root objects, with a camera among them.</summary>
    public abstract IEnumerable<Node> Build(World world);

    /// <summary>What it shall show, if it can show several things.</summary>
    protected string? Subject { get; private set; }

    /// <summary>By the name of its class, with or without the last word; a subject may follow, as in "Level:farm/sky-2".</summary>
    public static Showcase Find(string name)
    {
        var words = name.Split(':', 2);
        var showcase = Create(words[0]);
        showcase.Subject = words.ElementAtOrDefault(1);
        return showcase;
    }

    private static Showcase Create(string name) =>
        typeof(Showcase).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(Showcase)) && (type.Name == name || type.Name == name + nameof(Showcase)))
            .Select(type => (Showcase)Activator.CreateInstance(type)!)
            .FirstOrDefault() ?? throw new ArgumentException($"There is no showcase {name}.");
}
