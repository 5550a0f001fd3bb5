using System.Buffers;
using System.Collections.Concurrent;
using System.Reflection;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;

namespace Zorvel.Content.Tests.Endurance;

/// <summary>
/// All that a game keeps in memory, found by following every field from its world. What waits in pools is left out, and a destroyed
/// thing that somebody still remembers counts as one.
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

    /// <summary>How many there are of each kind, but for the pieces of equipment that the player wins, and their ids.</summary>
    public Dictionary<string, int> CountKinds() => Things.CountBy(KindOf).ToDictionary();

    /// <summary>Why the last of a kind is still there.</summary>
    public string WayToLast(string kind) => WayTo(Things.Last(thing => KindOf(thing) == kind));

    private IEnumerable<object> Things => _holders.Keys.Where(static thing => thing is not (ValueType or PlayerStuffData or string));

    private static string KindOf(object thing) => thing switch
    {
        Delegate call => $"{call.Method.DeclaringType}.{call.Method.Name}",
        Mortal { IsGone: true } => $"destroyed {thing.GetType()}",
        _ => $"{thing.GetType()}",
    };

    private string WayTo(object thing) => _holders[thing] is { } holder ? $"{WayTo(holder)}\n  → {KindOf(thing)}" : "world";

    private static bool Belongs(object thing) => thing switch
    {
        Node { IsGone: false } node => !PlayedGame.IsPooled(node),
        Component { IsGone: false, Node: { } node } => !PlayedGame.IsPooled(node),
        _ => thing is not (PlayedGame or MemberInfo or Assembly or ExecutionContext or Thread or Pointer) && !IsArrayPool(thing),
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
