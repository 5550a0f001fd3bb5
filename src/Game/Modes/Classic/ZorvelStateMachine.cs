using Zorvel.Services;

namespace Zorvel.Modes.Classic;

/// <summary>Runs the classic mode: level after level.</summary>
public sealed class ZorvelStateMachine : ModeStateMachine
{
    public ZorvelStateMachine(Container container) : base(container)
    {
        Add<ZorvelBootstrapState>();
        Add<ZorvelChooseGameModeState>();
        Add<ZorvelAddressableLevelCheckState>();
        Add<ZorvelLoadLevelState>();
        Add<ZorvelPreLevelState>();
        Add<ZorvelStartLevelState>();
        Add<ZorvelGameLoopState>();
        Add<ZorvelChooseWinResultState>();
        Add<ZorvelDefeatState>();
        Add<ZorvelTotalWinState>();
        Add<ZorvelCleanupAndReloadState>();
        Add<ZorvelReloadState>();
        Add<ZorvelOnlyCleanupState>();
        Add<ZorvelDebugRestartState>();
    }
}
