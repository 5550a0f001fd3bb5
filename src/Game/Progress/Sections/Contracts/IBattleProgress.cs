/*
 * Offers the classic mode's state for reading through Model and for saved changes through the
 * methods; direct changes to Model need a save of their own.
 */
using Zorvel.Data;
using Zorvel.Progress.Models;

namespace Zorvel.Progress;

/// <summary>The saved state of the classic mode.</summary>
public interface IBattleProgress : IPersistent
{
    BattleModel Model { get; }
    void SetLevelShowNumber(int levelNumber);
    void SetStageRewardData(List<StageRewardData> data);
    void ClearStageRewardData();
    void SetPortalLevelIndex(int levelIndex);
}
