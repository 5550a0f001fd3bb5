namespace Engine;

/// <summary>The loaded scenes, in order of loading.</summary>
public sealed class Scenes
{
    private readonly World _world;
    private readonly Dictionary<string, Func<IEnumerable<Node>>> _recipes = [];
    private readonly List<Scene> _loaded = [];

    internal Scenes(World world)
    {
        _world = world;
        Forever = new Scene("Forever") { IsLoaded = true };
        Active = Forever;
    }

    /// <summary>Raised after a scene was loaded and woke.</summary>
    public event Action<Scene>? Loaded;

    public IReadOnlyList<Scene> All => _loaded;

    /// <summary>Where new root objects go: the scene loaded last.</summary>
    public Scene Active { get; private set; }

    /// <summary>Holds what survives every change of scenes.</summary>
    public Scene Forever { get; }

    /// <summary>Tells how a scene is made.</summary>
    public void Define(string name, Func<IEnumerable<Node>> build) => _recipes[name] = build;

    public Scene? Find(string name) => _loaded.Find(scene => scene.Name == name);

    /// <summary>
    /// Loads a scene beside the others, with the drawings and sounds that its objects show. Its installers run first,
    /// then its objects wake.
    /// </summary>
    public async Task<Scene> Load(string name)
    {
        var build = _recipes.GetValueOrDefault(name) ?? _world.Assets.SceneAt(name);
        await _world.Waits.Frames(_world.Options.LoadFrames);
        await _world.Assets.Fetch(name);
        var (roots, needs) = _world.Assets.Note(() => build().ToList());
        var holds = await _world.Assets.Hold(needs);
        var scene = Open(name, roots);
        scene.Holds = holds;
        return scene;
    }

    /// <summary>The same within the call, for scenes that are ready.</summary>
    public Scene Open(string name, IEnumerable<Node> roots)
    {
        var scene = new Scene(name) { IsLoaded = true };
        _loaded.Add(scene);
        Active = scene;
        foreach (var root in roots)
        {
            root.PutIntoScene(scene);
            root.Join(_world);
        }
        _world.Events.Add(name, "scene loaded");
        Install(scene);
        foreach (var root in scene.Roots.ToList())
            root.Wake();
        Loaded?.Invoke(scene);
        return scene;
    }

    public async Task Unload(Scene scene)
    {
        if (!scene.IsLoaded)
            return;
        scene.IsLoaded = false;
        await _world.Waits.FrameEnd();
        Close(scene);
    }

    /// <summary>A copy of a template: built, joined to its parent, prepared by the caller, then woken.</summary>
    public Node Spawn(Template template, Node? parent = null, Action<Node>? prepare = null) =>
        Put(template.Build(), parent, prepare);

    /// <summary>The same for a copy that, without a parent, belongs to a given scene, as long as there is one.</summary>
    internal Node Spawn(Template template, Node? parent, Scene scene, Action<Node>? prepare = null) =>
        Put(template.Build(), parent, scene == Forever || _loaded.Contains(scene) ? scene : Active, prepare);

    /// <summary>An empty object.</summary>
    public Node Spawn(string name, Node? parent = null) => Put(new Node(name), parent, null);

    /// <summary>Puts a tree made by code into the game.</summary>
    public T Put<T>(T node, Node? parent = null, Action<Node>? prepare = null) where T : Node =>
        Put(node, parent, Active, prepare);

    private T Put<T>(T node, Node? parent, Scene scene, Action<Node>? prepare) where T : Node
    {
        node.Hang(parent, scene, _world);
        prepare?.Invoke(node);
        node.Wake();
        return node;
    }

    /// <summary>The first component of a kind in all scenes.</summary>
    public T? Find<T>(bool includeInactive = true) where T : class =>
        AllComponents(includeInactive).OfType<T>().FirstOrDefault();

    public IEnumerable<T> FindAll<T>(bool includeInactive = true) where T : class =>
        AllComponents(includeInactive).OfType<T>();

    public IEnumerable<Component> AllComponents(bool includeInactive) =>
        AllNodes(includeInactive).SelectMany(node => node.Components);

    public IEnumerable<Node> AllNodes(bool includeInactive)
    {
        return _loaded.Prepend(Forever).SelectMany(scene => scene.Roots).SelectMany(Walk);

        IEnumerable<Node> Walk(Node node) =>
            node.IsActive || includeInactive ? node.Children.SelectMany(Walk).Prepend(node) : [];
    }

    /// <summary>The place from back to front; what lives forever lies behind all scenes.</summary>
    internal int IndexOf(Scene scene) => _loaded.IndexOf(scene);

    internal void UnloadAll()
    {
        foreach (var scene in _loaded.ToList())
            Close(scene);
        Close(Forever);
    }

    private static void Install(Scene scene)
    {
        foreach (var installer in scene.Roots.SelectMany(root => root.GetAllInChildren<ISceneInstaller>(true)).ToList())
            installer.Install(scene);
    }

    private void Close(Scene scene)
    {
        scene.IsLoaded = false;
        _loaded.Remove(scene);
        if (Active == scene)
            Active = _loaded.LastOrDefault() ?? Forever;
        foreach (var root in scene.Roots.ToList())
            root.Bury();
        scene.Container?.Dispose();
        scene.Holds?.Dispose();
        _world.Events.Add(scene.Name, "scene unloaded");
    }
}
