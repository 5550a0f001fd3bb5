using Zorvel.Framework.Panels;
using Zorvel.Framework.States;
using Zorvel.Ui.Panels;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Modes.Boss;

/// <summary>Prepares the boss mode.</summary>
public sealed class ZorvelBossBootstrapState(ModeOpening opening, ModePanels panels) : State
{
    public override async Task Enter()
    {
        await opening.Open(PanelName.BossGamePanel, async () =>
            panels.BossPreLevelPanel = await opening.GetHidden<ZorvelBossPreLevelPanel>(PanelName.BossPreLevelPanel));
        StateMachine.EnterState<ZorvelBossSetupBossMode>();
    }
}
