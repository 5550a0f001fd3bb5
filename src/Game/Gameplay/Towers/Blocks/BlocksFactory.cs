using Zorvel.Data;
using Zorvel.Gameplay.Weapons;
using Zorvel.Modes;

namespace Zorvel.Gameplay.Towers;

/// <inheritdoc/>
public sealed class BlocksFactory(
    TowerTemplates templates, Container container, IZorvelRuntimeService runtimeService,
    UpgradeBlocksService upgradeBlocksService, IBlockCustomizationService blockCustomizationService) : IBlocksFactory
{
    // Making a weapon mounts it, for which the weapon service needs the tower's services and they this factory.
    [Inject] private readonly IWeaponService _weaponService = null!;

    public Block SpawnNewBlock(Node root, int blockLevel) => Spawn(root, new BlockData { blockLvl = blockLevel });

    public void SpawnSavedBlock(Tower tower, BlockData blockData)
    {
        var block = Spawn(tower.Blocks.Node, blockData);
        tower.Blocks.AddBlock(block);
        var isArmed = blockData.weaponData != null;
        if (isArmed)
            _weaponService.CreateWeapon(blockData);
        blockCustomizationService.OpenCustomizationPanelFor(block, isArmed, playAnimation: false);
    }

    public Block ReviveBlock(Tower tower, BlockData blockData)
    {
        var block = Spawn(tower.Blocks.Node, blockData);
        tower.Blocks.InsertBlock(0, block);
        if (blockData.weaponData != null)
            _weaponService.CreateWeapon(blockData);
        return block;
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
