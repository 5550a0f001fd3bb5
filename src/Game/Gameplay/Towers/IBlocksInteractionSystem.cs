namespace Zorvel.Gameplay.Towers;

/// <summary>Buys, upgrades, moves and sells the blocks of the player's tower.</summary>
public interface IBlocksInteractionSystem
{
    BlocksProgressHandler BlocksProgressHandler { get; }

    int BlocksCount { get; }

    void UpgradeBlock(Block block);

    bool CanUpgradeBlock(Block block);

    /// <summary>Builds the saved tower.</summary>
    void RestoreBlocks(Tower tower);

    /// <summary>Saving the order ends the sale.</summary>
    void SellBlock(Block block);

    void SellAllBlocks();
}
