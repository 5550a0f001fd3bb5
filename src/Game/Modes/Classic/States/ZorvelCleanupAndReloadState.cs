using Zorvel.Framework.States;

namespace Zorvel.Modes.Classic;

/// <summary>Makes room after every won or lost level.</summary>
public sealed class ZorvelCleanupAndReloadState(LevelCleaner cleaner) : State
{
    public override Task Enter()
    {
        cleaner.Clean();
        StateMachine.EnterState<ZorvelReloadState>();
        return Task.CompletedTask;
    }
}
