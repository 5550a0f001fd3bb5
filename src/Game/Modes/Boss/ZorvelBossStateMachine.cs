using Zorvel.Services;

namespace Zorvel.Modes.Boss;

/// <summary>Runs the boss mode: attempt after attempt, until the boss falls or the player leaves.</summary>
public sealed class ZorvelBossStateMachine : ModeStateMachine
{
    public ZorvelBossStateMachine(Container container) : base(container)
    {
        Add<ZorvelBossConfirmInitializationState>();
        Add<ZorvelBossBootstrapState>();
        Add<ZorvelBossSetupBossMode>();
        Add<ZorvelBossAddressableCheckState>();
        Add<ZorvelBossReloadState>();
        Add<ZorvelBossLoadLevelState>();
        Add<ZorvelBossPreLevelState>();
        Add<ZorvelBossStartLevelState>();
        Add<ZorvelBossGameLoopState>();
        Add<ZorvelBossTotalWinState>();
        Add<ZorvelBossDefeatState>();
        Add<ZorvelBossCleanupAndLoadLevelState>();
        Add<ZorvelBossCleanupState>();
        Add<ZorvelBossDebugRestartState>();
    }
}
