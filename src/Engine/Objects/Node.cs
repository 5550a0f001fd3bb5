using System.Collections;

namespace Engine;

/// <summary>
/// An object of the game: a name, a place, components and children. A tree is written with collection
/// initialisers and sleeps until it is put into a running game.
/// </summary>
public partial class Node(string name = "Node") : Mortal, IEnumerable
{
    private readonly List<Component> _components = [];
    private readonly List<Node> _children = [];
    private World? _world;
    private bool _activeSelf = true;
    private int _layer;

    public string Name { get; set; } = name;

    /// <summary>What the game calls things of this kind, such as the player or an enemy.</summary>
    public string Tag { get; set; } = "";

    /// <summary>The physics layer, 0 to 31; colliders read it live.</summary>
    public int Layer
    {
        get => _layer;
        set
        {
            if (_layer == value)
                return;
            _layer = value;
            PlaceOrLayerChanged?.Invoke();
        }
    }

    public World World => _world ?? throw new InvalidOperationException($"{Name} is not in a running game.");

    /// <summary>False for templates and for trees that are still being put together.</summary>
    public bool IsLive => _world != null;

    public Node? Parent { get; private set; }

    public IReadOnlyList<Node> Children => _children;

    public IReadOnlyList<Component> Components => _components;

    internal List<Node> ChildList => _children;

    internal List<Component> ComponentList => _components;

    /// <summary>The scene of the topmost ancestor.</summary>
    public Scene? Scene => Root._scene;

    public Node Root => Parent?.Root ?? this;

    /// <summary>The node's own switch, kept while a parent is off.</summary>
    public bool ActiveSelf => _activeSelf;

    /// <summary>On, like all its ancestors.</summary>
    public bool IsActive { get; private set; }

    public void Add(Component component)
    {
        component.Attach(this);
        _components.Add(component);
        if (!IsLive || !IsActive)
            return;
        component.Create();
        component.UpdateRunning();
    }

    public T Add<T>() where T : Component, new()
    {
        var component = new T();
        Add(component);
        return component;
    }

    public void Add(Node child) => child.SetParent(this);

    public void Add(IEnumerable<Node> children)
    {
        foreach (var child in children)
            child.SetParent(this);
    }

    public void SetActive(bool active)
    {
        if (_activeSelf == active)
            return;
        _activeSelf = active;
        if (IsLive)
            Wake();
        Parent?.OnChildrenChanged();
    }

    /// <summary>Hangs the node on another one, at the end of its children; it keeps its local place, or its place in the world.</summary>
    public void SetParent(Node? parent, bool keepWorldPlace = false)
    {
        if (parent == Parent && (parent != null || _scene != null))
            return;
        for (var ancestor = parent; ancestor != null; ancestor = ancestor.Parent)
        {
            if (ancestor == this)
                throw new InvalidOperationException($"{Name} cannot hang on itself.");
        }
        var place = keepWorldPlace ? WorldPlace : default;
        Detach();
        Parent = parent;
        if (parent != null)
            parent._children.Add(this);
        else if (IsLive)
            PutIntoScene(World.Scenes.Active);
        Invalidate();
        if (keepWorldPlace)
            WorldPlace = place;
        if (parent is { IsLive: true })
            Join(parent.World);
        OnParentChanged();
        parent?.OnChildrenChanged();
        if (IsLive)
            Wake();
    }

    /// <summary>The place among its brothers; a number beyond the end is the end.</summary>
    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } siblings)
                return;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            Parent?.OnChildrenChanged();
        }
    }

    public override void Destroy(float after = 0)
    {
        if (!IsGone && IsLive)
            World.Graveyard.Add(this, after);
    }

    public void DestroyChildren()
    {
        foreach (var child in _children)
            child.Destroy();
    }

    IEnumerator IEnumerable.GetEnumerator() => _children.GetEnumerator();

    public override string ToString() => Name;

    /// <summary>Called after the node got another parent.</summary>
    private protected virtual void OnParentChanged()
    {
    }

    /// <summary>Called after a child came, went, was switched on or off or took another place among its brothers.</summary>
    private protected virtual void OnChildrenChanged()
    {
    }

    /// <summary>Makes the tree part of a running game without waking it.</summary>
    internal void Join(World world)
    {
        if (_world == world)
            return;
        _world = world;
        foreach (var child in _children)
            child.Join(world);
    }

    /// <summary>Runs the hooks that a change of activity brings: first all creations, then what is switched on or off.</summary>
    internal void Wake()
    {
        var changed = World.SpareComponentLists.Take();
        UpdateActivity(Parent?.IsActive ?? true, changed);
        foreach (var component in changed)
        {
            if (component.Node.IsActive)
                component.Create();
        }
        foreach (var component in changed)
            component.UpdateRunning();
        World.SpareComponentLists.Return(changed);
    }

    internal void Remove(Component component) => _components.Remove(component);

    internal override void Bury()
    {
        if (IsGone)
            return;
        BuryTree();
        Detach();
    }

    /// <param name="changed">Gets the components of all nodes that are switched on or off.</param>
    private void UpdateActivity(bool parentIsActive, List<Component> changed)
    {
        var isActive = parentIsActive && _activeSelf;
        if (IsActive == isActive)
            return;
        IsActive = isActive;
        if (!isActive)
            StopRoutines();
        changed.AddRange(_components);
        foreach (var child in _children)
            child.UpdateActivity(isActive, changed);
    }

    private void StopRoutines()
    {
        foreach (var component in _components)
            component.StopRoutines();
    }

    private void BuryTree()
    {
        // What dies may leave something here, which then never wakes, and may send others away.
        IsActive = false;
        for (var i = _children.Count - 1; i >= 0; i = Math.Min(i, _children.Count) - 1)
            _children[i].BuryTree();
        for (var i = 0; i < _components.Count; i++)
            _components[i].BuryWithNode();
        IsGone = true;
    }
}
