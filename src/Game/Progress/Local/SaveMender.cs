using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Progress.Local;

/// <summary>Brings saved values with which no level could be built back among those that the game's tables know.</summary>
public sealed class SaveMender(
    LocalSaveService localSaveService, ConfigAssets config, IBlocksProgress blocksProgress, IWeaponProgress weaponProgress,
    IBattleProgress battleProgress, IBossProgress bossProgress, IHeroProgress heroProgress)
{
    private const int MostWeaponStages = 6;
    private const int KitSize = 3;

    public void MendAll()
    {
        Mend(battleProgress, MendLevelNumber);
        Mend(bossProgress, () => bossProgress.Model.LevelIndex = Math.Max(bossProgress.Model.LevelIndex, 0));
        Mend(heroProgress, () => heroProgress.Model.Stuff.RemoveAll(IsNoPiece));
        Mend(blocksProgress, MendTowers);
        Mend(weaponProgress, MendWeapons);
    }

    private void Mend(IPersistent section, Action mend)
    {
        var before = Json.Write(section.GetData());
        mend();
        if (Json.Write(section.GetData()) != before)
            localSaveService.SaveMended(section);
    }

    private void MendLevelNumber()
    {
        var battle = battleProgress.Model;
        if (battle.LevelShowNumber < 1)
            battle.LevelShowNumber = Math.Max(battle.LevelIndex + 1, 1);
    }

    private bool IsNoPiece(PlayerStuffData item) => config.Equipment.Lists.All(list => list.StuffType != item.stuffType);

    private void MendTowers()
    {
        foreach (var mode in Enum.GetValues<GameMode>())
        {
            foreach (var (order, block) in blocksProgress.Model.CurrentBlocksList(mode).list.Index())
            {
                block.orderInTower = order;
                block.blockLvl = Math.Clamp(block.blockLvl, 0, config.Tower.Blocks.Count - 1);
                block.cost = Math.Max(block.cost, 0);
                if (block.weaponData is { weaponType: not WeaponType.None } weapon)
                    MendWeapon(weapon);
            }
        }
    }

    private void MendWeapon(WeaponData weapon)
    {
        weapon.level = Math.Clamp(weapon.level, 0, config.Weapons.LastLevelByType(weapon.weaponType));
        weapon.stage = Math.Clamp(weapon.stage, 0, MostWeaponStages);
    }

    /// <summary>A kit that is empty is dealt anew.</summary>
    private void MendWeapons()
    {
        weaponProgress.Model.Leveling.RemoveAll(static setup => setup.Level < 1);
        foreach (var mode in Enum.GetValues<GameMode>())
        {
            var kit = weaponProgress.Model.CurrentKit(mode).currentKit;
            if (kit.Count != KitSize || kit.Except([WeaponType.None]).Count() != KitSize)
                kit.Clear();
        }
    }
}
