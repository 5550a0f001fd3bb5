using Zorvel.Framework.Ui;

namespace Zorvel.Modes.Story;

/// <summary>Lies over the story and offers the way out of it.</summary>
public sealed class StoryPanel : BaseWindow
{
    public required BaseButton SkipButton { get; init; }
}
