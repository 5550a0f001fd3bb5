using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Offers.Bubbles;
using Zorvel.Progress;
using Zorvel.Services.Analytics;
using Zorvel.Ui.Battle;

namespace Zorvel.Modes.Classic;

/// <summary>Carries a battle on from the last nest to the boss of its level, who counts as one more stage.</summary>
public sealed class BossInLevelBehaviour(
    IZorvelRuntimeService runtimeService, RunningBattle battle, BossInLevelController controller, IBattleProgress battleProgress,
    AnalyticsService analyticsService, LevelProgressService levelProgressService, IBubbleBoosterService bubbleBoosterService,
    BossComingPanelController bossComingPanelController)
{
    /// <param name="onCompleted">Called when the boss is beaten, unless the battle has ended before.</param>
    public void Enter(Action onCompleted)
    {
        bossComingPanelController.Show(runtimeService.Level.LevelTimeline.BossStage!.BossLevelConfig.BossConfig.BossIconContainer.Get()).Forget();
        bubbleBoosterService.UnSubscribe();
        SaveBossReached(true);
        analyticsService.ChunkStarted(levelProgressService.AllStages);
        battle.GoOnAgainst(controller, () => OnWon(onCompleted));
    }

    /// <summary>With the end of the battle, however that came.</summary>
    public void Exit() => controller.CallOff();

    private void OnWon(Action onCompleted)
    {
        analyticsService.ChunkCompleted();
        SaveBossReached(false);
        onCompleted();
    }

    private void SaveBossReached(bool isReached)
    {
        battleProgress.Model.GeneralProgressData.isBossReached = isReached;
        battleProgress.SaveData(true);
    }
}
