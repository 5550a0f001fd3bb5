namespace Zorvel.Progress;

internal static class ListExtensions
{
    public static T FindOrAdd<T>(this List<T> list, Predicate<T> isWanted, Func<T> make) where T : class
    {
        if (list.Find(isWanted) is { } known)
            return known;
        list.Add(make());
        return list[^1];
    }
}
