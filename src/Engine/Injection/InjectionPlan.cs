/*
 * Reads by reflection what a class wants injected and keeps the result per type, so that the
 * search is not repeated for each object. Container gets the plan from Of, then either invokes
 * Constructor with values for its dependencies or hands each of Members its values through Set.
 * Members are found when the plan is built, the constructor when it is first asked for. A plan
 * holds types and invokers but no services, so scopes can share it.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>What a class wants injected, read from it once.</summary>
internal sealed class InjectionPlan
{
    private const BindingFlags Declared =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, InjectionPlan> Plans = new();

    private readonly Type _type;
    /// <summary>
    /// Lazy because injecting an existing component needs Members alone: a class without a usable
    /// public constructor can still be injected, and the exception comes when Constructor is read.
    /// </summary>
    private readonly Lazy<InjectedConstructor> _constructor;

    private InjectionPlan(Type type)
    {
        _type = type;
        _constructor = new(FindConstructor);
        Members = FindMembers();
    }

    public InjectedConstructor Constructor => _constructor.Value;

    /// <summary>Fields, then operations; those of base classes first.</summary>
    public InjectedMember[] Members { get; }

    public static InjectionPlan Of(Type type) => Plans.GetOrAdd(type, static type => new(type));

    private InjectedConstructor FindConstructor()
    {
        if (_type.IsAbstract)
            throw new InjectionException($"{_type.Name} is abstract");
        var constructors = _type.GetConstructors();
        // A marked constructor wins, else the one with the most parameters: of (A) and (A, B) the
        // second. With no public constructor MaxBy returns null, which leads to the throw.
        var constructor = constructors.FirstOrDefault(IsMarked)
            ?? constructors.MaxBy(candidate => candidate.GetParameters().Length)
            ?? throw new InjectionException($"{_type.Name} has no public constructor");
        return new(ConstructorInvoker.Create(constructor), DependenciesOf(constructor));
    }

    private InjectedMember[] FindMembers()
    {
        var fields = new List<InjectedMember>();
        var operations = new List<InjectedMember>();
        // Holds base definitions already taken. A marked override shares that of its marked base
        // method, so it adds no second entry, and the virtual call through the base entry runs the
        // override once.
        var known = new HashSet<MethodInfo>();
        foreach (var type in BaseTypesFirst(_type))
        {
            fields.AddRange(type.GetFields(Declared).Where(IsMarked).Select(MemberOf));
            operations.AddRange(type.GetMethods(Declared)
                .Where(method => IsMarked(method) && known.Add(method.GetBaseDefinition()))
                .Select(MemberOf));
        }
        return [.. fields, .. operations];
    }

    private static InjectedMember MemberOf(FieldInfo field)
    {
        var optional = field.GetCustomAttribute<InjectAttribute>()!.Optional;
        return new([new(field.FieldType, optional)], (target, values) =>
        {
            // Null comes from an optional service that nobody bound; skipping it keeps the field's
            // initial value.
            if (values[0] is { } value)
                field.SetValue(target, value);
        });
    }

    private static InjectedMember MemberOf(MethodInfo method)
    {
        var invoker = MethodInvoker.Create(method);
        return new(DependenciesOf(method), (target, values) => invoker.Invoke(target, values.AsSpan()));
    }

    private static Dependency[] DependenciesOf(MethodBase method) =>
        [.. method.GetParameters().Select(parameter =>
            new Dependency(parameter.ParameterType, parameter.HasDefaultValue, parameter.HasDefaultValue ? parameter.DefaultValue : null))];

    private static IEnumerable<Type> BaseTypesFirst(Type type) =>
        type.BaseType is { } baseType ? BaseTypesFirst(baseType).Append(type) : [type];

    private static bool IsMarked(MemberInfo member) => member.IsDefined(typeof(InjectAttribute), inherit: false);
}

internal readonly record struct Dependency(Type Type, bool IsOptional, object? Default = null);

internal sealed record InjectedConstructor(ConstructorInvoker Invoker, Dependency[] Dependencies);

/// <summary>
/// Set expects its values in the order of Dependencies.
/// </summary>
internal sealed record InjectedMember(Dependency[] Dependencies, Action<object, object?[]> Set);

/// <summary>A service cannot be made; the message names the way that led to it.</summary>
public sealed class InjectionException(string message) : Exception(message)
{
    internal InjectionException Within(Type type) => new($"{type.Name} → {Message}");
}
