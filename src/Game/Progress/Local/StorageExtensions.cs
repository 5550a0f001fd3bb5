namespace Zorvel.Progress.Local;

public static class StorageExtensions
{
    /// <summary>Copies a damaged text to a key that nothing writes to.</summary>
    public static void KeepCopy(this Storage storage, string key)
    {
        var number = 1;
        while (storage.Has($"{key} unreadable {number}"))
            number++;
        storage.Set($"{key} unreadable {number}", storage.GetText(key));
    }
}
