namespace Zorvel.Modes.Boss;

/// <summary>Runs the boss mode: one fight after another.</summary>
public sealed class ZorvelBossStateMachine : ModeStateMachine
{
    public ZorvelBossStateMachine(Container container) : base(container)
    {
        Add<ZorvelBossBootstrapState>();
        Add<ZorvelBossConfirmInitializationState>();
        Add<ZorvelBossCleanupState>();
    }
}
