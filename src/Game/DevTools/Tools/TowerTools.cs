using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services;

namespace Zorvel.DevTools;

/// <summary>Builds and clears the tower of the running mode, for no coins.</summary>
public sealed class TowerTools(IGameModesService modes, RunningLevel runningLevel)
{
    private TowerBlocksService Blocks => modes.Need<TowerBlocksService>();

    private IBlocksInteractionSystem Saved => modes.Need<IBlocksInteractionSystem>();

    /// <summary>On a new block, if there is room for one.</summary>
    public void AddWeapon(WeaponType type)
    {
        if (runningLevel.IsOpen && !Blocks.IsMaxBlocksCount)
            AddArmedBlock(new WeaponData { weaponType = type });
    }

    public void AddMaxTower(WeaponType type)
    {
        if (!runningLevel.IsOpen)
            return;
        Saved.SellAllBlocks();
        var level = modes.Need<WeaponWorth>().LastLevelByType(type);
        for (var i = 0; i < TowerBlocksService.PossibleBlocksCount; i++)
            AddArmedBlock(new WeaponData { weaponType = type, level = level, stage = BlocksProgressHandler.MaxStagesCount });
    }

    public void ResetTower()
    {
        if (!runningLevel.IsOpen)
            return;
        Saved.SellAllBlocks();
        Saved.BlocksProgressHandler.SaveOrder();
        modes.Need<IBuffService>().DeleteSave();
        Blocks.UpdateBlocksStateManually();
    }

    /// <summary>Begins anew with one block and the roulette.</summary>
    public void RerollTower()
    {
        ResetTower();
        if (runningLevel.IsOpen)
            Blocks.AddBlockClicked(0, BlockAttachPos.top, isDebug: true);
    }

    private void AddArmedBlock(WeaponData weapon)
    {
        Blocks.AddBlockClicked(0, BlockAttachPos.top, isDebug: false);
        var blocks = modes.Need<IZorvelRuntimeService>().Level.Tower.Blocks.List;
        blocks[^1].BlockData.weaponData = weapon;
        modes.Need<WeaponService>().CreateWeapon(blocks[^1]);
        Saved.BlocksProgressHandler.UpdatePrefs();
        blocks.ForEach(modes.Need<IBlockCustomizationService>().RefreshPanelOf);
    }
}
