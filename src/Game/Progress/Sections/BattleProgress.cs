/*
 * Keeps the classic mode's progress: the interface is what other code uses, BattleModel is what is
 * stored, and BattleProgress joins the two. Setters hand a reference to the model's field and the
 * new value to the base class's Save. MoveIn fills the same model from the keys of an older save.
 */
using Zorvel.Data;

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

/// <summary>How far the player has come in the classic mode.</summary>
public sealed class BattleModel : IModelProgress
{
    public bool IsMigration;
    public int PortalLevelIndex = -1;
    public int LevelIndex;
    public int MaxDeathLevelCount;
    public int LevelShowNumber = 1;
    public int TotalCoinsEarnedInLevel;
    public int MaxCoinsEarnedInLevel;
    public int ResourceSpawnSpeedLevel = 1;
    public List<StageRewardData> StageRewardData = [];
    public GeneralProgressData GeneralProgressData = new();
    public FuelData FuelData = new();
    public CheckpointData CheckpointData = new();
}

public sealed class BattleProgress(World world) : MigratedSection<BattleModel>(ProgressType.Battle, world), IBattleProgress
{
    /// <summary>
    /// Returned by reference, so the base class can both read and set the flag inside the model,
    /// where it is stored with the rest of the section.
    /// </summary>
    protected override ref bool IsMigration => ref Model.IsMigration;

    /// <summary>
    /// Differs from the section's present name, Battle, so the two must not be confused when
    /// looking for stored data.
    /// </summary>
    protected override string OldName => "Level";

    public void SetLevelShowNumber(int levelNumber) => Save(ref Model.LevelShowNumber, levelNumber);

    public void SetStageRewardData(List<StageRewardData> data) => Save(ref Model.StageRewardData, data);

    /// <summary>
    /// Hands over a new empty list instead of emptying the present one, so whoever still holds the
    /// earlier list keeps its entries.
    /// </summary>
    public void ClearStageRewardData() => SetStageRewardData([]);

    public void SetPortalLevelIndex(int levelIndex) => Save(ref Model.PortalLevelIndex, levelIndex);

    /// <summary>
    /// Each value falls back to what the model already has when the old save gives null. The death
    /// count, fuel and checkpoint are not looked up, so they stay as they are.
    /// </summary>
    protected override void MoveIn(OldSave old)
    {
        Model.StageRewardData = old.Record<List<StageRewardData>>("ClassicLevelStageRewardsKey") ?? Model.StageRewardData;
        Model.LevelIndex = old.Number("ClassicLevelIndexKey") ?? Model.LevelIndex;
        Model.LevelShowNumber = old.Number("ClassicLevelShowNumKey") ?? Model.LevelShowNumber;
        // The old CurrentLevelIndex belongs to the portal, while LevelIndex comes from
        // ClassicLevelIndexKey. A stored 0 replaces the initial -1, because only null falls back.
        Model.PortalLevelIndex = old.Number("CurrentLevelIndex") ?? Model.PortalLevelIndex;
        Model.GeneralProgressData = old.Record<GeneralProgressData>("ClassicGeneralProgressKey") ?? Model.GeneralProgressData;
        Model.TotalCoinsEarnedInLevel = old.Number("TotalCoinsEarnedInLevel") ?? Model.TotalCoinsEarnedInLevel;
        Model.MaxCoinsEarnedInLevel = old.Number("MaxCoinsEarnedInLevel") ?? Model.MaxCoinsEarnedInLevel;
        Model.ResourceSpawnSpeedLevel = old.Number("ResourceSpawnSpeedLevelKey") ?? Model.ResourceSpawnSpeedLevel;
    }
}
