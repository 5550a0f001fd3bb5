namespace Zorvel.Modes.Classic;

/// <summary>Runs the classic mode: level after level.</summary>
public sealed class ZorvelStateMachine : ModeStateMachine
{
    public ZorvelStateMachine(Container container) : base(container)
    {
        Add<ZorvelBootstrapState>();
        Add<ZorvelOnlyCleanupState>();
    }
}
