using Zorvel.Framework.Scenes;

namespace Zorvel.Gameplay.Level;

/// <summary>The root of the scenes in which levels are played.</summary>
public sealed class ZorvelGameSceneComponentsProvider : GameSceneComponentsProvider
{
    /// <summary>Carries the level.</summary>
    public required Node Root { get; init; }
}
