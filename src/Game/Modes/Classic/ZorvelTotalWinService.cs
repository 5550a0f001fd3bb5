using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Rewards;
using Zorvel.Meta.Backpack;
using Zorvel.Meta.Checkpoint;
using Zorvel.Progress;
using Zorvel.Services;

namespace Zorvel.Modes.Classic;

/// <summary>Closes a level: what belonged to it is forgotten, and the counters go on to the next.</summary>
public sealed class ZorvelTotalWinService(
    IZorvelRuntimeService runtimeService, TowerReset towerReset, LevelProgressService levelProgressService,
    StageRewardsService stageRewardsService, TriesCounterService triesCounterService, GeneralProgressService generalProgressService,
    BackpackService backpackService, IHeroProgress heroProgress, ICheckpointService checkpointService)
{
    /// <summary>The next level begins with an empty tower and an empty purse.</summary>
    public void ResetProgress()
    {
        levelProgressService.Reset();
        levelProgressService.ResetCompletedStage();
        towerReset.Reset();
        stageRewardsService.Reset();
        checkpointService.Reset();
        triesCounterService.Reset();
        generalProgressService.PlayerDeathCount = 0;
    }

    /// <summary>Moves the counters on, and fills the backpack.</summary>
    public void SaveProgress()
    {
        generalProgressService.UpdatePassedStages(levelProgressService.AllStages);
        generalProgressService.LevelIndex = generalProgressService.LevelShowNumber;
        heroProgress.BackpackGoldCount = backpackService.GetCapacity(next: false);
        generalProgressService.LevelShowNumber++;
    }

    public void StopGameLogic() => runtimeService.Level.Tower.StandDown();
}
