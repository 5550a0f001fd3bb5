using Zorvel.Framework.States;

namespace Zorvel.Modes.Boss;

/// <summary>Makes room for the next attempt at the same boss.</summary>
public sealed class ZorvelBossCleanupAndLoadLevelState(LevelCleaner cleaner) : State
{
    public override Task Enter()
    {
        cleaner.Clean();
        StateMachine.EnterState<ZorvelBossAddressableCheckState>();
        return Task.CompletedTask;
    }
}
