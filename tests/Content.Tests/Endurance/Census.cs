using System.Buffers;
using System.Collections.Concurrent;
using System.Reflection;
using Zorvel.Content.Tests.Modes;

namespace Zorvel.Content.Tests.Endurance;

/// <summary>
/// All that a game keeps in memory, found by following every field from its world. What waits in pools is left out, and so are
/// templates and drawings, since by chance an enemy or an ad may first be met in a later round. A destroyed thing that somebody still remembers counts as one.
/// </summary>
internal sealed class Census
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, FieldInfo[]> Fields = new();

    /// <summary>Each thing, nearest first, and through which it was found.</summary>
    private readonly Dictionary<object, object?> _holders = new(ReferenceEqualityComparer.Instance);

    public Census(World world)
    {
        _holders[world] = null;
        var open = new Queue<object>([world]);
        while (open.TryDequeue(out var thing))
        {
            foreach (var part in PartsOf(thing))
            {
                if (part != null && Belongs(part) && _holders.TryAdd(part, thing))
                    open.Enqueue(part);
            }
        }
    }

    public IEnumerable<object> Things => _holders.Keys.Where(static thing => thing is not ValueType);

    public static string KindOf(object thing) => thing switch
    {
        Delegate call => $"{call.Method.DeclaringType}.{call.Method.Name}",
        Mortal { IsGone: true } => $"destroyed {thing.GetType()}",
        _ => $"{thing.GetType()}",
    };

    /// <summary>Why it is still there.</summary>
    public string WayTo(object thing) => _holders[thing] is { } holder ? $"{WayTo(holder)}\n  → {KindOf(thing)}" : "world";

    private static bool Belongs(object thing) => thing switch
    {
        Node { IsGone: false } node => !PlayedGame.IsPooled(node),
        Component { IsGone: false, Node: { } node } => !PlayedGame.IsPooled(node),
        _ => thing is not (PlayedGame or Template or Drawing or MemberInfo or Assembly or ExecutionContext or Thread or Pointer) && !IsArrayPool(thing),
    };

    private static bool IsArrayPool(object thing) => thing.GetType().Namespace == typeof(ArrayPool<>).Namespace;

    private static IEnumerable<object?> PartsOf(object thing) => thing switch
    {
        Mortal { IsGone: true } => [],
        Array array => CanRefer(array.GetType().GetElementType()!) ? array.Cast<object?>() : [],
        _ => FieldsOf(thing.GetType()).Select(field => field.GetValue(thing)),
    };

    private static bool CanRefer(Type type) =>
        type is { IsPrimitive: false, IsPointer: false, IsFunctionPointer: false } && (!type.IsValueType || FieldsOf(type).Length > 0);

    private static FieldInfo[] FieldsOf(Type type) => Fields.GetOrAdd(
        type, static type => [.. type.GetFields(Own).Where(static field => CanRefer(field.FieldType)), .. type.BaseType is { } above ? FieldsOf(above) : []]);
}
