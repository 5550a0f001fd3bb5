using Zorvel.Framework.States;

namespace Zorvel.Modes.Story;

/// <summary>Runs the story that is told before the first game.</summary>
public sealed class StoryStateMachine : ContainerStateMachine
{
    public StoryStateMachine(Container container) : base(container) => Add<StoryBootstrapState>();
}
