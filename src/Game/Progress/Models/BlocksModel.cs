/*
 * Keeps a separate tower for the classic and the boss mode, both present from the start, and lets
 * callers pick one by game mode.
 */
using Zorvel.Data;

namespace Zorvel.Progress.Models;

/// <summary>The player's tower in each mode.</summary>
public sealed class BlocksModel : IModelProgress
{
    public bool IsMigration;
    public BlocksList BlocksClassic = new();
    public BlocksList BlocksBoss = new();

    public BlocksList CurrentBlocksList(GameMode gameMode) => gameMode.Choose(BlocksClassic, BlocksBoss);
}
