using Zorvel.Data;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;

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

/// <summary>What happens to the tower as a whole.</summary>
public interface ITowerInteractionsService
{
    /// <summary>Moves a block to another place in the stack; <see cref="SaveOrder"/> ends the move.</summary>
    void ShiftBlockInList(int fromIndex, int toIndex);

    void SaveOrder();

    /// <summary>Forgets the saved tower, as after a won level.</summary>
    void ClearProgress();
}

/// <summary>Improves the weapons on the tower.</summary>
public interface IWeaponInteractionSystem
{
    /// <summary>One stage further; true if that was an evolution and the weapon is a new one.</summary>
    bool UpgradeWeapon(Block block);

    bool CanUpgradeWeapon(WeaponData? weaponData);

    /// <summary>Lets all weapons of a kind take over a changed strength.</summary>
    void RefreshWeaponBaseAttackValue(WeaponType weaponType);
}

/// <summary>Changes the tower that stands and the one that is saved together.</summary>
public sealed class TowerSystemInteractionsService
    : ITowerInteractionsService, IWeaponInteractionSystem, IBlocksInteractionSystem
{
    private readonly IZorvelRuntimeService _runtimeService;
    private readonly IBlocksFactory _blocksFactory;
    private readonly UpgradeBlocksService _upgradeBlocksService;
    private readonly WeaponService _weaponService;
    private readonly WeaponWorth _weaponWorth;
    private readonly IBlockCustomizationService _customizationService;

    public TowerSystemInteractionsService(
        BlocksProgressHandler savedTower, IZorvelRuntimeService runtimeService, IBlocksFactory blocksFactory,
        UpgradeBlocksService upgradeBlocksService, WeaponService weaponService, WeaponWorth weaponWorth,
        IBlockCustomizationService customizationService)
    {
        BlocksProgressHandler = savedTower;
        (_runtimeService, _blocksFactory, _upgradeBlocksService) = (runtimeService, blocksFactory, upgradeBlocksService);
        (_weaponService, _weaponWorth, _customizationService) = (weaponService, weaponWorth, customizationService);
        foreach (var block in savedTower.List.Where(static block => block.weaponData is { weaponType: WeaponType.None }))
            block.weaponData = null;
    }

    public BlocksProgressHandler BlocksProgressHandler { get; }

    public int BlocksCount => BlocksProgressHandler.Count;

    private Tower Tower => _runtimeService.Level.Tower;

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
        if (!BlocksProgressHandler.UpgradeWeapon(block.BlockData))
        {
            UpdateAttack(block);
            return false;
        }
        block.RemoveWeapon();
        _weaponService.CreateWeapon(block);
        return true;
    }

    public bool CanUpgradeWeapon(WeaponData? weaponData) => BlocksProgressHandler.CanUpgradeWeapon(weaponData, _weaponWorth);

    public void RefreshWeaponBaseAttackValue(WeaponType weaponType)
    {
        foreach (var block in Blocks.Where(block => block.CurrentWeapon?.WeaponType == weaponType))
        {
            UpdateAttack(block);
            _customizationService.RefreshPanelOf(block);
        }
    }

    public void UpgradeBlock(Block block)
    {
        BlocksProgressHandler.UpgradeBlock(block.BlockData);
        var level = block.BlockData.blockLvl;
        block.SetBlockLevel(_runtimeService.Level.TowerConfig.Blocks[level], _upgradeBlocksService.GetTotalHp(level));
        block.PlayUpgradeBlockAnimation();
    }

    public bool CanUpgradeBlock(Block block) => BlocksProgressHandler.CanUpgradeBlock(block.BlockData, _runtimeService.Level.TowerConfig);

    public void RestoreBlocks(Tower tower)
    {
        foreach (var block in BlocksProgressHandler.List)
            _blocksFactory.SpawnSavedBlock(tower, block);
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
            block.UpgradeWeapon(_weaponWorth.GetAttackPowerByWeapon(weapon));
    }
}
