using System.Collections.Concurrent;

namespace Engine;

/// <summary>Settings and texts that come with the program and are found by a path, each made at its first use.</summary>
public sealed class Resources
{
    private readonly ConcurrentDictionary<string, Lazy<object>> _resources = new();

    public void Add<T>(string path, Func<T> make) where T : class => _resources[path] = new(() => make());

    /// <summary>The same object at every call, or null when nothing of this kind lies there.</summary>
    public T? Load<T>(string path) where T : class =>
        _resources.TryGetValue(path, out var resource) ? resource.Value as T : null;

    /// <summary>The same, for a resource that must be there.</summary>
    public T Need<T>(string path) where T : class =>
        Load<T>(path) ?? throw new InvalidOperationException($"There is no {typeof(T).Name} at {path}.");
}
