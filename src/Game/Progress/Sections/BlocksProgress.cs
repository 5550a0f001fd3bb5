/*
 * Keeps the towers of both modes in one section. Callers reach them through Model, and nothing
 * here saves after a change, so whoever alters a tower must save the section too. MoveIn takes
 * over the towers of an older save.
 */
using Zorvel.Data;

namespace Zorvel.Progress;

/// <summary>The saved towers.</summary>
public interface IBlocksProgress : IPersistent
{
    BlocksModel Model { get; }
}

/// <summary>The player's tower in each mode.</summary>
public sealed class BlocksModel : IModelProgress
{
    public bool IsMigration;
    public BlocksList BlocksClassic = new();
    public BlocksList BlocksBoss = new();

    public BlocksList CurrentBlocksList(GameMode gameMode) => gameMode.Choose(BlocksClassic, BlocksBoss);
}

public sealed class BlocksProgress(World world) : MigratedSection<BlocksModel>(ProgressType.Blocks, world), IBlocksProgress
{
    protected override ref bool IsMigration => ref Model.IsMigration;

    protected override void MoveIn(OldSave old)
    {
        // The two modes are taken over independently: if only the boss tower is found, the classic
        // one stays as the model has it.
        Model.BlocksClassic = old.Record<BlocksList>("BlocksDataKey") ?? Model.BlocksClassic;
        Model.BlocksBoss = old.Record<BlocksList>("BossBlocksDataKey") ?? Model.BlocksBoss;
    }
}
