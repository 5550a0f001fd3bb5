using Zorvel.Framework.Scenes;

namespace Zorvel.Modes.Story;

/// <summary>The root of the story's scene.</summary>
public sealed class StoryGameSceneComponentsProvider : GameSceneComponentsProvider
{
    public required ClipPlayer Animation { get; init; }

    public required StorySound Sound { get; init; }

    /// <summary>The picture stands still.</summary>
    public void Stop()
    {
        Animation.Stop();
        Sound.Stop();
    }
}
