using System.Diagnostics.CodeAnalysis;

namespace Zorvel.Framework.Extensions;

/// <summary>Random choice from collections, and tests that take a missing one for empty.</summary>
public static class CollectionExtensions
{
    public static T? GetRandom<T>(this IReadOnlyList<T>? list) =>
        list.IsNullOrEmpty() ? default : list[RandomExtensions.GetRandom(0, list.Count - 1)];

    /// <summary>Swaps every element with any other one. Seeded battles rely on this order of draws.</summary>
    public static void Shuffle<T>(this IList<T> list, int detours = 1)
    {
        for (var detour = 0; detour < detours; detour++)
        {
            for (var i = 0; i < list.Count; i++)
            {
                var j = RandomExtensions.GetRandom(0, list.Count - 1);
                (list[i], list[j]) = (list[j], list[i]);
            }
        }
    }

    /// <summary>Draws apart from the battle's generator, so it leaves seeded battles alone.</summary>
    public static void Shuffle<T>(this Stack<T> stack)
    {
        var items = stack.OrderBy(_ => RandomExtensions.Random.Value).ToArray();
        stack.Clear();
        foreach (var item in items)
            stack.Push(item);
    }

    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IEnumerable<T>? source) => source == null || !source.Any();
}
