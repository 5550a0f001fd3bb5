using Zorvel.Data;

namespace Zorvel.Gameplay.Towers;

/// <summary>Makes the blocks of the tower.</summary>
public interface IBlocksFactory
{
    /// <summary>A bought block, which belongs to no tower yet.</summary>
    Block SpawnNewBlock(Node root, int blockLevel);

    /// <summary>Puts a saved block with its weapon back on the tower.</summary>
    void SpawnSavedBlock(Tower tower, BlockData blockData);

    /// <summary>Brings a block that died in this battle back at the bottom, with its weapon. Its saved place stays.</summary>
    Block ReviveBlock(Tower tower, BlockData blockData);
}
