using Zorvel.Data;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;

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

/// <inheritdoc/>
public sealed class BlocksFactory(
    TowerTemplates templates, Container container, IZorvelRuntimeService runtimeService,
    UpgradeBlocksService upgradeBlocksService, WeaponService weaponService, IBlockCustomizationService blockCustomizationService) : IBlocksFactory
{
    public Block SpawnNewBlock(Node root, int blockLevel) => Spawn(root, new BlockData { blockLvl = blockLevel });

    public void SpawnSavedBlock(Tower tower, BlockData blockData)
    {
        var block = Spawn(tower.Blocks.Node, blockData);
        tower.Blocks.AddBlock(block);
        Arm(block);
        blockCustomizationService.OpenCustomizationPanelFor(block, weaponChosen: block.CurrentWeapon != null, playAnimation: false);
    }

    public Block ReviveBlock(Tower tower, BlockData blockData)
    {
        var block = Spawn(tower.Blocks.Node, blockData);
        tower.Blocks.InsertBlock(0, block);
        Arm(block);
        return block;
    }

    private void Arm(Block block)
    {
        if (block.BlockData.weaponData != null)
            weaponService.CreateWeapon(block);
    }

    private Block Spawn(Node root, BlockData blockData)
    {
        var block = container.Spawn<Block>(templates.Block, root);
        block.BlockData = blockData;
        var health = upgradeBlocksService.GetTotalHp(blockData.blockLvl);
        var pictures = runtimeService.Level.TowerConfig.Blocks;
        block.InitHealth(health);
        block.SetBlockLevel(pictures[blockData.blockLvl % pictures.Count], health);
        return block;
    }
}
