using Zorvel.Framework.States;

namespace Zorvel.Modes.Boss;

/// <summary>Makes room for the next attempt at the same boss.</summary>
public sealed class ZorvelBossCleanupAndLoadLevelState(IZorvelRuntimeService runtimeService, LevelCleaner cleaner) : State
{
    public override Task Enter()
    {
        cleaner.Clean(unload: runtimeService.NeedUnloadLevel);
        StateMachine.EnterState<ZorvelBossAddressableCheckState>();
        return Task.CompletedTask;
    }
}
