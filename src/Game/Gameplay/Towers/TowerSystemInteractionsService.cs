using Zorvel.Data;
using Zorvel.Gameplay.Weapons;
using Zorvel.Modes;
using Zorvel.Progress;

namespace Zorvel.Gameplay.Towers;

/// <summary>Changes the tower that stands and the one that is saved together.</summary>
public sealed class TowerSystemInteractionsService
    : ITowerInteractionsService, IWeaponInteractionSystem, IBlocksInteractionSystem
{
    private readonly IZorvelRuntimeService _zorvelRuntimeService;
    private readonly IBlocksFactory _blocksFactory;
    private readonly UpgradeBlocksService _upgradeBlocksService;

    [Inject] private readonly IWeaponService _weaponService = null!;

    public TowerSystemInteractionsService(
        IBlocksProgress blocksProgress, GameMode gameMode, IZorvelRuntimeService zorvelRuntimeService,
        IBlocksFactory blocksFactory, UpgradeBlocksService upgradeBlocksService)
    {
        _upgradeBlocksService = upgradeBlocksService;
        _zorvelRuntimeService = zorvelRuntimeService;
        _blocksFactory = blocksFactory;
        BlocksProgressHandler = new BlocksProgressHandler(blocksProgress, gameMode);
        foreach (var block in BlocksProgressHandler.List.Where(static block => block.weaponData is { weaponType: WeaponType.None }))
            block.weaponData = null;
    }

    public BlocksProgressHandler BlocksProgressHandler { get; }

    public int BlocksCount => BlocksProgressHandler.Count;

    private Tower Tower => _zorvelRuntimeService.Level.Tower;

    private List<Block> Blocks => Tower.Blocks.List;

    public void ShiftBlockInList(int fromIndex, int toIndex)
    {
        Shift(Blocks);
        Shift(BlocksProgressHandler.List);

        void Shift<T>(List<T> list)
        {
            var moved = list[fromIndex];
            list.RemoveAt(fromIndex);
            list.Insert(toIndex, moved);
        }
    }

    public void SaveOrder()
    {
        BlocksProgressHandler.SaveOrder();
        Tower.Blocks.SetSortingOrder();
    }

    public void ClearProgress() => BlocksProgressHandler.Clear();

    public bool UpgradeWeapon(Block block)
    {
        var data = block.BlockData;
        if (!BlocksProgressHandler.UpgradeWeapon(data))
        {
            UpdateAttack(block);
            return false;
        }
        block.RemoveWeapon();
        _weaponService.CreateWeapon(data);
        return true;
    }

    public bool CanUpgradeWeapon(WeaponData? weaponData) => BlocksProgressHandler.CanUpgradeWeapon(weaponData, _weaponService);

    public void AttachWeaponToTower(BlockWeapon weapon, BlockData blockData)
    {
        BlocksProgressHandler.UpdatePrefs();
        Blocks.First(block => block.BlockData == blockData).AttachWeapon(weapon, Tower.Node);
    }

    public void RefreshWeaponBaseAttackValue(WeaponType weaponType)
    {
        foreach (var block in Blocks.Where(block => block.CurrentWeapon?.WeaponType == weaponType))
        {
            UpdateAttack(block);
            block.RefreshCustomizationPanel();
        }
    }

    public void UpgradeBlock(Block block)
    {
        BlocksProgressHandler.UpgradeBlock(block.BlockData);
        var level = block.BlockData.blockLvl;
        block.SetBlockLevel(_zorvelRuntimeService.Level.TowerConfig.Blocks[level], _upgradeBlocksService.GetTotalHp(level));
        block.PlayUpgradeBlockAnimation();
    }

    public bool CanUpgradeBlock(Block block) => BlocksProgressHandler.CanUpgradeBlock(block.BlockData, _zorvelRuntimeService.Level.TowerConfig);

    public void RestoreBlocks(Tower tower)
    {
        foreach (var block in BlocksProgressHandler.List)
            _blocksFactory.SpawnSavedBlock(tower, block);
    }

    public void AddBlockCost(Block block, int cost)
    {
        block.BlockData.cost += cost;
        SaveOrder();
    }

    public void SellBlock(Block block)
    {
        Tower.Blocks.ForceDestroyBlock(block);
        BlocksProgressHandler.List.Remove(block.BlockData);
    }

    public void SellAllBlocks()
    {
        Tower.Blocks.DestroyAllBlocks();
        BlocksProgressHandler.List.Clear();
    }

    private void UpdateAttack(Block block)
    {
        if (block.BlockData.weaponData is { } weapon)
            block.UpgradeWeapon(_weaponService.GetAttackPowerByWeapon(weapon));
    }
}
