using System.Numerics;

namespace Engine;

public sealed partial class Container
{
    private readonly Scene _scene;

    /// <summary>
    /// Copies a template and injects all of it before anything in it is created. Without a parent the copy
    /// belongs to the scene of this scope; the application's copies survive every change of scenes.
    /// </summary>
    public Node Spawn(Template template, Node? parent = null, Vector2? position = null, float? rotation = null) =>
        World.Scenes.Spawn(template, parent, _scene, copy =>
        {
            if (position is { } place)
                copy.Position = place;
            if (rotation is { } angle)
                copy.Rotation = angle;
            Inject(copy);
        });

    /// <summary>The same, for a component on the copy or inside it.</summary>
    public T Spawn<T>(Template template, Node? parent = null, Vector2? position = null, float? rotation = null) where T : class =>
        Spawn(template, parent, position, rotation).GetInChildren<T>(includeInactive: true)
        ?? throw new InvalidOperationException($"{template} has no {typeof(T).Name}.");

    /// <summary>Copies a template that needs no services.</summary>
    public Node SpawnPlain(Template template, Node? parent = null) => World.Scenes.Spawn(template, parent, _scene);

    /// <summary>Adds a component to a node. On an awake node it is created first and injected afterwards.</summary>
    public T Add<T>(Node node) where T : Component, new()
    {
        var component = node.Add<T>();
        Inject(component);
        return component;
    }

    /// <summary>Injects every component of a node and its descendants.</summary>
    public void Inject(Node node)
    {
        foreach (var component in node.GetAllInChildren<Component>(includeInactive: true))
            Inject(component);
    }
}
