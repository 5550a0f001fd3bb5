namespace Zorvel.Framework.Scenes;

/// <summary>Loads and unloads the scenes of the game modes, and finds their root components.</summary>
public interface ISceneLoader
{
    Task LoadSceneFromAddressable(string sceneName);

    /// <summary>Unloads a scene that was loaded here, once another one has taken its place.</summary>
    Task UnloadSceneFromCached(string sceneName);

    /// <summary>The component on a root object of a loaded scene.</summary>
    T? GetGameSceneComponentsProvider<T>(string sceneName) where T : GameSceneComponentsProvider;

    bool HasActiveScene(string sceneName);

    /// <summary>Unloads the scene with which the program began, without waiting.</summary>
    void UnloadScene(string sceneName);
}

public sealed class SceneLoader(World world) : ISceneLoader
{
    private readonly List<Scene> _activeScenes = [];

    public async Task LoadSceneFromAddressable(string sceneName) => _activeScenes.Add(await world.Scenes.Load(sceneName));

    public async Task UnloadSceneFromCached(string sceneName)
    {
        await world.Waits.Until(() => _activeScenes.Count >= 2);
        var scene = _activeScenes.First(scene => scene.Name == sceneName);
        await world.Scenes.Unload(scene);
        _activeScenes.Remove(scene);
    }

    public T? GetGameSceneComponentsProvider<T>(string sceneName) where T : GameSceneComponentsProvider
    {
        var provider = world.Scenes.Find(sceneName)?.Roots.Select(root => root.Get<T>()).FirstOrDefault(found => found != null);
        if (provider == null)
            world.Log.Error("No exist component in scene");
        return provider;
    }

    public bool HasActiveScene(string sceneName) => world.Scenes.Find(sceneName) != null;

    public void UnloadScene(string sceneName)
    {
        if (world.Scenes.Find(sceneName) is { } scene)
            world.Scenes.Unload(scene).Forget();
    }
}

public static class SceneNames
{
    public const string LoadingScene = "Loading";
    public const string GameScene = "Game";
    public const string BossScene = "Boss";
    public const string StoryScene = "Story";
}
