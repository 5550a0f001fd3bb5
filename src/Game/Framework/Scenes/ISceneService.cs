namespace Zorvel.Framework.Scenes;

/// <summary>Gives the services of a mode the root component of its scene.</summary>
public interface ISceneService<out T> where T : GameSceneComponentsProvider
{
    T GameSceneComponentsProvider { get; }
}
