using Zorvel.Data;
using Zorvel.Progress.Models;

namespace Zorvel.Progress;

public sealed class BuffsProgress(World world) : MigratedSection<BuffsModel>(ProgressType.Buffs, world), IBuffsProgress
{
    protected override ref bool IsMigration => ref Model.IsMigration;

    public void ClearBuffs(GameMode gameMode)
    {
        var buffs = Model.CurrentBuffLevelData(gameMode);
        buffs.currentLevelBuffs.Clear();
        buffs.savedBuffsOffers.Clear();
        Save();
    }

    protected override void MoveIn(OldSave old)
    {
        Model.BuffClassic = old.Record<BuffLevelData>("ClassicModeBuffsDataKey") ?? Model.BuffClassic;
        Model.BuffBoss = old.Record<BuffLevelData>("BossModeBuffsDataKey") ?? Model.BuffBoss;
    }
}
