namespace Zorvel.Framework.Scenes;

/// <summary>The scene sleeps from here on until the mode is ready and enables it.</summary>
public sealed class SceneService<T> : ISceneService<T> where T : GameSceneComponentsProvider
{
    public SceneService(ISceneLoader sceneLoader, string sceneName)
    {
        GameSceneComponentsProvider = sceneLoader.GetGameSceneComponentsProvider<T>(sceneName)
            ?? throw new InvalidOperationException($"The scene {sceneName} has no {typeof(T).Name}.");
        GameSceneComponentsProvider.DisableScene();
    }

    public T GameSceneComponentsProvider { get; }
}
