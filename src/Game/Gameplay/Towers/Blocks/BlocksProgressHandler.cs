using Zorvel.Data;
using Zorvel.Gameplay.Weapons;
using Zorvel.Progress;

namespace Zorvel.Gameplay.Towers;

/// <summary>The saved tower of a mode. Every change is saved at once.</summary>
public sealed class BlocksProgressHandler(IBlocksProgress blocksProgress, GameMode gameMode)
{
    /// <summary>The upgrade stages of an evolution level.</summary>
    public const int MaxStagesCount = 6;

    public List<BlockData> List { get; } = blocksProgress.Model.CurrentBlocksList(gameMode).list;

    public int Count => List.Count;

    public static bool IsWeaponMaxStageReached(BlockData blockData) => blockData.weaponData?.stage >= MaxStagesCount - 1;

    public void UpdatePrefs()
    {
        blocksProgress.Model.CurrentBlocksList(gameMode).list = List;
        blocksProgress.SaveData(true);
    }

    public void UpdateOrder()
    {
        for (var i = 0; i < List.Count; i++)
            List[i].orderInTower = i;
    }

    public void SaveOrder()
    {
        UpdateOrder();
        UpdatePrefs();
    }

    public void Clear()
    {
        List.Clear();
        UpdatePrefs();
    }

    public void AddBlock(BlockData block, BlockAttachPos attachPos)
    {
        List.Insert(attachPos == BlockAttachPos.bottom ? 0 : List.Count, block);
        SaveOrder();
    }

    public void UpgradeBlock(BlockData block)
    {
        block.blockLvl++;
        UpdatePrefs();
    }

    public bool CanUpgradeBlock(BlockData block, TowerConfig towerConfig) => block.blockLvl < towerConfig.Blocks.Count - 1;

    /// <summary>Whether there is another stage or evolution; the last level ends with its last stage.</summary>
    public bool CanUpgradeWeapon(WeaponData? weaponData, WeaponWorth weaponWorth)
    {
        if (weaponData == null)
            return true;
        var lastLevel = weaponWorth.LastLevelByType(weaponData.weaponType);
        return weaponData.level < lastLevel || (weaponData.level == lastLevel && weaponData.stage < MaxStagesCount - 1);
    }

    /// <summary>Brings a weapon to its next stage; after the last one it evolves.</summary>
    /// <returns>Whether it has evolved.</returns>
    public bool UpgradeWeapon(BlockData block)
    {
        var weapon = block.weaponData ?? throw new InvalidOperationException("The block carries no weapon.");
        weapon.stage++;
        var hasEvolved = weapon.stage >= MaxStagesCount;
        if (hasEvolved)
        {
            weapon.stage = 0;
            weapon.level++;
        }
        UpdatePrefs();
        return hasEvolved;
    }
}

/// <summary>At which end of the tower a new block goes.</summary>
public enum BlockAttachPos
{
    bottom = 0,
    top = 1,
}
