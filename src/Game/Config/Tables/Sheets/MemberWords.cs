namespace Zorvel.Config.Tables;

/// <summary>The members of an enumeration by their names.</summary>
internal static class MemberWords<T> where T : struct, Enum
{
    public static IReadOnlyDictionary<string, T> All { get; } = Enum.GetValues<T>().ToDictionary(member => $"{member}");
}
