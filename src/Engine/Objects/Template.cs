namespace Engine;

/// <summary>
/// A named recipe for objects. The recipe runs once for the inert model that can be read, and once for every copy,
/// so a copy has its own components and its inner references are its own.
/// </summary>
public sealed class Template(string name, Func<Node> build)
{
    private Node? _model;

    public string Name => name;

    /// <summary>Never wakes: for reading components, fields, tags and names.</summary>
    public Node Model => _model ??= Build();

    public T? Get<T>() where T : class => Model.Get<T>();

    public override string ToString() => name;

    internal Node Build()
    {
        var node = build();
        node.Name = name;
        return node;
    }
}
