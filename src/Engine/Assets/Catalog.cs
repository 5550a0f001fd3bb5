using System.Reflection;

namespace Engine;

/// <summary>The templates and scenes that the content offers, by address.</summary>
internal sealed class Catalog
{
    private readonly Dictionary<string, Func<World, Node>> _templates = [];
    private readonly Dictionary<string, Func<World, string, Node>> _families = [];
    private readonly Dictionary<string, Func<World, string, Task>> _groundwork = [];
    private readonly Dictionary<string, Func<World, IEnumerable<Node>>> _scenes = [];

    public Catalog(Assembly? content)
    {
        foreach (var type in content?.GetTypes() ?? [])
        {
            if (!type.IsDefined(typeof(CatalogAttribute)))
                continue;
            foreach (var function in type.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
                Add(function);
        }
    }

    public Func<World, Node> Template(string address) =>
        _templates.GetValueOrDefault(address) ?? Member(_families, address) ?? throw new KeyNotFoundException($"There is no template {address}.");

    public Func<World, IEnumerable<Node>> Scene(string name) =>
        _scenes.GetValueOrDefault(name) ?? throw new KeyNotFoundException($"There is no scene {name}.");

    /// <summary>Ends when the template can be built without a stall; for most, at once.</summary>
    public Task Prepare(World world, string address) => Member(_groundwork, address)?.Invoke(world) ?? Task.CompletedTask;

    public static string AddressOf(MethodInfo function) => $"{function.DeclaringType!.Name}/{function.Name}";

    private static Func<World, T>? Member<T>(Dictionary<string, Func<World, string, T>> families, string address) =>
        address.Split('/', 3) is [var type, var function, var name] && families.TryGetValue($"{type}/{function}", out var family)
            ? world => family(world, name)
            : null;

    private void AddFamily(MethodInfo function)
    {
        _families.Add(AddressOf(function), function.CreateDelegate<Func<World, string, Node>>());
        if (function.GetCustomAttribute<GroundworkAttribute>() is { } groundwork)
            _groundwork.Add(AddressOf(function), function.DeclaringType!.GetMethod(groundwork.Function)!.CreateDelegate<Func<World, string, Task>>());
    }

    private void Add(MethodInfo function)
    {
        Type[] parameters = [.. function.GetParameters().Select(static parameter => parameter.ParameterType)];
        if (parameters.SequenceEqual([typeof(World), typeof(string)]) && function.ReturnType.IsAssignableTo(typeof(Node)))
            AddFamily(function);
        if (!parameters.SequenceEqual([typeof(World)]))
            return;
        if (function.ReturnType.IsAssignableTo(typeof(Node)))
            _templates.Add(AddressOf(function), function.CreateDelegate<Func<World, Node>>());
        else if (function.ReturnType.IsAssignableTo(typeof(IEnumerable<Node>)))
            _scenes.Add(function.Name, function.CreateDelegate<Func<World, IEnumerable<Node>>>());
    }
}

/// <summary>
/// Marks a static class of the content whose functions are assets. One that makes a node is a template, found as
/// "CLASS/FUNCTION"; one that makes several is a scene, found by its own name. One that also takes a name
/// is a family of templates, each found as "CLASS/FUNCTION/NAME".
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CatalogAttribute : Attribute;

/// <summary>
/// Names a function beside a family of templates that takes the same arguments and returns a task. A load of one of the family
/// waits for it before the template is built, so that slow work can be done beside the game's thread.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class GroundworkAttribute(string function) : Attribute
{
    public string Function => function;
}
