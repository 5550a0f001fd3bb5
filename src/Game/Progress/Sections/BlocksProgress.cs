using Zorvel.Data;
using Zorvel.Progress.Models;

namespace Zorvel.Progress;

public sealed class BlocksProgress(World world) : MigratedSection<BlocksModel>(ProgressType.Blocks, world), IBlocksProgress
{
    protected override ref bool IsMigration => ref Model.IsMigration;

    protected override void MoveIn(OldSave old)
    {
        Model.BlocksClassic = old.Record<BlocksList>("BlocksDataKey") ?? Model.BlocksClassic;
        Model.BlocksBoss = old.Record<BlocksList>("BossBlocksDataKey") ?? Model.BlocksBoss;
    }
}
