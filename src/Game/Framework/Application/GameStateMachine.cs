using Zorvel.Framework.States;

namespace Zorvel.Framework.Application;

/// <summary>Starts the services, then moves between the game modes: which load state is active tells which mode runs.</summary>
public sealed class GameStateMachine : ContainerStateMachine
{
    public GameStateMachine(Container container) : base(container)
    {
        Add<BootstrapState>();
        Add<WarmupState>();
        Add<LoadZorvelState>();
        Add<LoadBossModeState>();
        Add<LoadStoryState>();
    }
}
