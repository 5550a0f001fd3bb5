namespace Zorvel.Framework.Scenes;

/// <summary>Sits on the root object of a mode scene and switches all of it on and off.</summary>
public abstract class GameSceneComponentsProvider : Component
{
    public void EnableScene() => Node.SetActive(true);

    public void DisableScene() => Node.SetActive(false);
}
