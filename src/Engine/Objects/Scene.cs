namespace Engine;

/// <summary>A group of root objects that is loaded and unloaded together.</summary>
public sealed class Scene(string name)
{
    internal List<Node> RootList { get; } = [];

    public string Name => name;

    public IReadOnlyList<Node> Roots => RootList;

    public bool IsLoaded { get; internal set; }

    /// <summary>The services of this scene, if it brings an installer.</summary>
    public Container? Container { get; internal set; }

    /// <summary>The drawings and sounds that its objects show.</summary>
    internal IDisposable? Holds { get; set; }

    public override string ToString() => name;
}

/// <summary>A component that prepares its scene: it runs when the scene counts as loaded and nothing in it is awake yet.</summary>
public interface ISceneInstaller
{
    void Install(Scene scene);
}
