using Zorvel.Framework.States;
using Zorvel.Ui.Panels;

namespace Zorvel.Modes.Boss;

/// <summary>Builds the level; both bars show what earlier attempts have done to its boss.</summary>
public sealed class ZorvelBossLoadLevelState(ModePanels panels, LevelBuilder builder) : State
{
    public override Task Enter()
    {
        builder.Build(StateMachine.CancellationToken.Token);
        panels.BossPreLevelPanel.LevelProgressBaseUI.Initialize();
        panels.GamePanel.InitializeProgress();
        StateMachine.EnterState<ZorvelBossPreLevelState>();
        return Task.CompletedTask;
    }
}
