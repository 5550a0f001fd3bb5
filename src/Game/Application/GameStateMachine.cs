using Zorvel.Data;
using Zorvel.Framework.States;
using Zorvel.Services;

namespace Zorvel.Application;

/// <summary>Starts the services, then moves between the game modes: which load state is active tells which mode runs.</summary>
public sealed class GameStateMachine : ContainerStateMachine, IModeSwitch
{
    public GameStateMachine(Container container) : base(container)
    {
        Add<BootstrapState>();
        Add<WarmupState>();
        Add<LoadZorvelState>();
        Add<LoadBossModeState>();
        Add<LoadStoryState>();
    }

    public GameMode? RunningMode => ActiveState switch
    {
        LoadZorvelState => GameMode.Classic,
        LoadBossModeState => GameMode.Boss,
        _ => null,
    };

    public void EnterMode(GameMode mode)
    {
        if (mode == GameMode.Boss)
            EnterState<LoadBossModeState>();
        else
            EnterState<LoadZorvelState>();
    }
}
