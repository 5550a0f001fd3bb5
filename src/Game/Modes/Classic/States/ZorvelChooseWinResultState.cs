using Zorvel.Framework.States;
using Zorvel.Ui.Panels;

namespace Zorvel.Modes.Classic;

/// <summary>Clears the screen for the end of a won level.</summary>
public sealed class ZorvelChooseWinResultState(ModePanels panels) : State
{
    public override Task Enter()
    {
        panels.GamePanel.TopUIVisible(false);
        StateMachine.EnterState<ZorvelTotalWinState>();
        return Task.CompletedTask;
    }
}
