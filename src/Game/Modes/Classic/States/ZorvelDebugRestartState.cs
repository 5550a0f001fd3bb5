using Zorvel.Framework.States;
using Zorvel.Progress;

namespace Zorvel.Modes.Classic;

/// <summary>Starts the level again from scratch, for testers, who know the first lessons.</summary>
public sealed class ZorvelDebugRestartState(ITutorialProgress tutorialProgress, ZorvelTotalWinService totalWinService) : State
{
    public override Task Enter()
    {
        SkipFirstLessons();
        totalWinService.ResetProgress();
        totalWinService.StopGameLogic();
        StateMachine.EnterState<ZorvelCleanupAndReloadState>();
        return Task.CompletedTask;
    }

    private void SkipFirstLessons()
    {
        var lessons = tutorialProgress.Model.States;
        lessons.isBlockWasDragged = true;
        lessons.isPlayerBoosterClicked = true;
        lessons.isWeaponBoosterClicked = true;
        lessons.isBuyBlockClicked = true;
        lessons.isBuyWeaponClicked = true;
        lessons.isUpgradeEnergyClicked = true;
        tutorialProgress.SaveData(true);
    }
}
