namespace Zorvel.Framework.Scenes;

/// <summary>Gives the services of a mode the root component of its scene.</summary>
public interface ISceneService<out T> where T : GameSceneComponentsProvider
{
    T GameSceneComponentsProvider { get; }
}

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

/// <summary>Sits on the root object of a mode scene and switches all of it on and off.</summary>
public abstract class GameSceneComponentsProvider : Component
{
    public void EnableScene() => Node.SetActive(true);

    public void DisableScene() => Node.SetActive(false);
}
