using Zorvel.Framework.States;
using Zorvel.Gameplay.Enemies;
using Zorvel.Ui.Panels;

namespace Zorvel.Modes.Boss;

/// <summary>Builds the fight anew, for testers. Nothing that is saved changes, and no ad comes.</summary>
public sealed class ZorvelBossDebugRestartState(ModePanels panels, LevelCleaner cleaner, LevelLoader loader, NextBoss boss) : State
{
    public override async Task Enter()
    {
        panels.FinalCurtain.ShowImmediately();
        panels.GamePanel.Hide();
        cleaner.Clean(unload: true);
        await loader.Load(boss.Level, boss.Number);
        StateMachine.EnterState<ZorvelBossLoadLevelState>();
    }
}
