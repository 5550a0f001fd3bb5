namespace Engine;

/// <summary>A component that prepares its scene: it runs when the scene counts as loaded and nothing in it is awake yet.</summary>
public interface ISceneInstaller
{
    void Install(Scene scene);
}
