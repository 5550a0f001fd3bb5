using Zorvel.Framework.Scenes;

namespace Zorvel.Modes.Story;

/// <summary>The root of the story's scene.</summary>
public sealed class StoryGameSceneComponentsProvider : GameSceneComponentsProvider;
