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
