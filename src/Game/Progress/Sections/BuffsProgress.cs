using Zorvel.Data;

namespace Zorvel.Progress;

/// <summary>The saved weapon buffs.</summary>
public interface IBuffsProgress : IPersistent
{
    BuffsModel Model { get; }
    void ClearBuffs(GameMode gameMode);
}

/// <summary>The chosen and the waiting weapon buffs in each mode.</summary>
public sealed class BuffsModel : IModelProgress
{
    public bool IsMigration;
    public BuffLevelData BuffClassic = new();
    public BuffLevelData BuffBoss = new();

    public BuffLevelData CurrentBuffLevelData(GameMode gameMode) => gameMode.Choose(BuffClassic, BuffBoss);
}

public sealed class BuffsProgress(World world) : MigratedSection<BuffsModel>(ProgressType.Buffs, world), IBuffsProgress
{
    protected override ref bool IsMigration => ref Model.IsMigration;

    public void ClearBuffs(GameMode gameMode)
    {
        var buffs = Model.CurrentBuffLevelData(gameMode);
        // New ones, since buffs that only a newer version knows would outlast the level with the old ones.
        (buffs.currentLevelBuffs, buffs.savedBuffsOffers) = ([], []);
        Save();
    }

    protected override void MoveIn(OldSave old)
    {
        Model.BuffClassic = old.Record<BuffLevelData>("ClassicModeBuffsDataKey") ?? Model.BuffClassic;
        Model.BuffBoss = old.Record<BuffLevelData>("BossModeBuffsDataKey") ?? Model.BuffBoss;
    }
}
