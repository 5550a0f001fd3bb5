/*
 * Resolves the TYPE.MEMBER paths of a script by reflection, on whatever is alive at that moment.
 * Show, Call and Set split the path, find an object of the type and follow the names up to the
 * member they need. Convert turns written arguments into the types that the member wants, and may
 * read another path for that. Nothing is remembered between calls, so a path still works after the
 * game has replaced its objects. Mistakes in a path are reported as a ScriptException.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;

namespace Zorvel.Playtest;

/// <summary>Reads and calls members of the running game by name, as a script writes them.</summary>
internal sealed class LiveObjects(World world, Func<Type, object?> findService)
{
    private const BindingFlags Any =
        BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.FlattenHierarchy;

    public string Show(string path) => $"{path} = {Format(Get(path))}";

    /// <summary>
    /// For EnemiesController.CurrentTower.ForceKill the names up to CurrentTower lead to the
    /// target, and the last one is the method.
    /// </summary>
    public string Call(string path, IReadOnlyList<string> arguments)
    {
        var (type, member) = Split(path);
        var names = member.Split('.');
        var name = names[^1];
        var target = Follow(type, names[..^1]);
        // The target's own class is searched, as the path may name only a base class or an
        // interface. With no target the named type is used, which still allows static methods.
        // Among overloads the first that fits the number of values wins; their types are not
        // compared.
        var method = (target?.GetType() ?? type).GetMethods(Any)
            .FirstOrDefault(m => m.Name == name && m.GetParameters().Length >= arguments.Count && Takes(m, arguments.Count))
            ?? throw new ScriptException($"{type.Name} has no operation {name} with {arguments.Count} values.");
        if (target == null && !method.IsStatic)
            throw new ScriptException($"No {type.Name} is alive.");
        // Parameters for which the script gives no value get their defaults; Takes has made sure
        // that they have one.
        var values = method.GetParameters()
            .Select((p, i) => i < arguments.Count ? Convert(arguments[i], p.ParameterType) : p.DefaultValue)
            .ToArray();
        try
        {
            return $"{path} = {Format(method.Invoke(method.IsStatic ? null : target, values))}";
        }
        catch (TargetInvocationException error)
        {
            // Invoke wraps what the method throws, so the inner error is the one that tells what
            // went wrong in the game.
            throw new ScriptException($"{path} failed: {error.InnerException}");
        }
    }

    /// <summary>Gives a field or property of something alive another value.</summary>
    public void Set(string path, string value)
    {
        var (type, member) = Split(path);
        var names = member.Split('.');
        var target = Follow(type, names[..^1]) ?? throw new ScriptException($"No {type.Name} is alive.");
        // The type of the member decides how the text is read. A property without a setter ends in
        // the default case, like an unknown name.
        switch (target.GetType().GetMember(names[^1], Any).FirstOrDefault())
        {
            case FieldInfo field: field.SetValue(target, Convert(value, field.FieldType)); break;
            case PropertyInfo { CanWrite: true } property: property.SetValue(target, Convert(value, property.PropertyType)); break;
            default: throw new ScriptException($"{target.GetType().Name} has no member {names[^1]} that can be set.");
        }
    }

    private object? Get(string path)
    {
        var (type, member) = Split(path);
        return Follow(type, member.Split('.'));
    }

    /// <summary>
    /// Each name is looked up on the actual class of the value before it. While there is no value
    /// the named type serves instead, so a path can begin with a static member though nothing is
    /// alive.
    /// </summary>
    private object? Follow(Type type, string[] names) =>
        names.Aggregate(Find(type), (value, name) => Read(value, value?.GetType() ?? type, name));

    private static bool Takes(MethodInfo method, int count) =>
        method.GetParameters().Skip(count).All(p => p.HasDefaultValue);

    /// <summary>
    /// Components come before services, and those on inactive nodes count too. If several fit, the
    /// first that the scenes list is taken; derived classes fit as well.
    /// </summary>
    private object? Find(Type type) =>
        world.Scenes.AllComponents(includeInactive: true).FirstOrDefault(type.IsInstanceOfType) ?? findService(type);

    private static (Type Type, string Member) Split(string path)
    {
        // Cuts at the first dot only, so the rest may be a whole chain: BaseBoss.A.B gives
        // BaseBoss and A.B.
        var dot = path.IndexOf('.');
        if (dot < 0)
            throw new ScriptException($"{path} is not written TYPE.MEMBER.");
        var name = path[..dot];
        // Looks through these assemblies alone, so a type of the same name in a library cannot be
        // picked by accident.
        var type = AppDomain.CurrentDomain.GetAssemblies()
            .Where(assembly => assembly.GetName().Name is "Engine" or "Game" or "Content" or "Zorvel")
            .SelectMany(assembly => assembly.GetTypes())
            .FirstOrDefault(type => type.Name == name || type.FullName == name)
            ?? throw new ScriptException($"There is no type {name}.");
        return (type, path[(dot + 1)..]);
    }

    private static object? Read(object? target, Type type, string name)
    {
        // A number picks an item of a list, counted from 0; other names, such as Count, are read
        // as members.
        if (target is IList list && int.TryParse(name, out var index))
            return list[index];
        // Reflection on a class leaves out the private members of its base classes, so each
        // ancestor is asked by itself.
        foreach (var declaring in Ancestors(type))
        {
            // DeclaredOnly keeps a property that a derived class declares anew with another type
            // from making the lookup ambiguous; the nearest one wins.
            if (declaring.GetProperty(name, Any | BindingFlags.DeclaredOnly) is { } property)
                return property.GetValue(property.GetMethod!.IsStatic ? null : Needed(target, type));
            if (declaring.GetField(name, Any) is { } field)
                return field.GetValue(field.IsStatic ? null : Needed(target, type));
        }
        throw new ScriptException($"{type.Name} has no member {name}.");
    }

    /// <summary>Nearest first; interfaces come last, as they may answer for their classes.</summary>
    private static IEnumerable<Type> Ancestors(Type type)
    {
        for (var ancestor = type; ancestor != null; ancestor = ancestor.BaseType)
            yield return ancestor;
        // An interface has no base type, so members that it inherits are found only through this
        // list.
        foreach (var answering in type.GetInterfaces())
            yield return answering;
    }

    private static object Needed(object? target, Type type) =>
        target ?? throw new ScriptException($"No {type.Name} is alive.");

    /// <summary>A value as it is written, after an @ a member of something alive, or between commas what a new object is made of.</summary>
    private object? Convert(string text, Type type)
    {
        // What is read this way is passed on as it is, without conversion to the wanted type.
        if (text.StartsWith('@'))
            return Get(text[1..]);
        // Neither Enum.Parse nor ChangeType can produce a nullable type, so the type inside it is
        // used.
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (text == "null")
            return null;
        // For example 20000,DirectHit calls the first constructor with two parameters, and each
        // part is converted to the type of its own parameter. Text keeps its commas.
        if (type != typeof(string) && text.Split(',') is { Length: > 1 } parts)
        {
            var maker = type.GetConstructors().FirstOrDefault(maker => maker.GetParameters().Length == parts.Length)
                ?? throw new ScriptException($"No {type.Name} is made of {parts.Length} values.");
            return maker.Invoke([.. maker.GetParameters().Select((p, i) => Convert(parts[i], p.ParameterType))]);
        }
        // ChangeType cannot turn a name into an enum value, so enums are parsed separately.
        return type.IsEnum
            ? Enum.Parse(type, text, ignoreCase: true)
            : System.Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// The order matters: a string is also an IEnumerable and would otherwise be shown as a list of
    /// letters. Items of a list go through the same cases, so lists within lists work.
    /// </summary>
    private static string Format(object? value) => value switch
    {
        null => "none",
        string text => text,
        IFormattable number => number.ToString(null, CultureInfo.InvariantCulture),
        IEnumerable items => $"[{string.Join(", ", items.Cast<object?>().Select(Format))}]",
        _ => value.ToString() ?? "",
    };
}
