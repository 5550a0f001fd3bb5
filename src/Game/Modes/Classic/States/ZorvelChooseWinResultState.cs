using Zorvel.Framework.States;

namespace Zorvel.Modes.Classic;

/// <summary>Clears the screen for the end of a won level.</summary>
public sealed class ZorvelChooseWinResultState(IZorvelRuntimeService runtimeService) : State
{
    public override Task Enter()
    {
        runtimeService.GamePanel.TopUIVisible(false);
        StateMachine.EnterState<ZorvelTotalWinState>();
        return Task.CompletedTask;
    }
}
