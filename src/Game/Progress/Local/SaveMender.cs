using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Progress.Local;

/// <summary>Brings saved values with which no level could be built back among those that the game's tables know.</summary>
public sealed class SaveMender(
    LocalSaveService localSaveService, ConfigAssets config, IBlocksProgress blocksProgress, IWeaponProgress weaponProgress,
    IBattleProgress battleProgress, IBossProgress bossProgress, IHeroProgress heroProgress, ICurrencyProgress currencyProgress,
    IDailyQuestProgress questProgress, IConfigService tables)
{
    private const int LastWeaponStage = 5;
    private const int KitSize = 3;

    public void MendAll()
    {
        Mend(battleProgress, MendLevelNumber);
        Mend(bossProgress, () => bossProgress.Model.LevelIndex = Math.Max(bossProgress.Model.LevelIndex, 0));
        Mend(currencyProgress, MendAmounts);
        Mend(questProgress, MendQuests);
        Mend(heroProgress, MendEquipment);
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

    private void MendAmounts()
    {
        var purse = currencyProgress.Model;
        MendAmount(ref purse.CoinsLevel);
        MendAmount(ref purse.CoinsBoss);
        MendAmount(ref purse.Hard);
        MendAmount(ref purse.BossKey);
        MendAmount(ref purse.Evolution);
        MendAmount(ref purse.Dust);
        MendAmount(ref purse.Gears);
        MendAmount(ref purse.AdsTickets);
        MendAmount(ref purse.Fuel);
    }

    /// <summary>-1 stands for one that was never given.</summary>
    private static void MendAmount(ref long amount)
    {
        if (amount < -1)
            amount = 0;
    }

    /// <summary>Quests that pay nothing the game knows are dealt anew; which one of them is the current one stays.</summary>
    private void MendQuests()
    {
        var payments = tables.DailyQuestsConfig.Data.Select(static row => row.CurrencyType).ToHashSet();
        if (questProgress.Model.ActiveQuests.Exists(quest => !payments.Contains(quest.CurrencyType)))
            questProgress.Model.ActiveQuests.Clear();
    }

    private void MendEquipment()
    {
        heroProgress.Model.Stuff.RemoveAll(item => PiecesOf(item) == null);
        foreach (var item in heroProgress.Model.Stuff)
            item.rarityIndex = Math.Clamp(item.rarityIndex, 0, PiecesOf(item)!.Count - 1);
    }

    /// <summary>One of each rarity.</summary>
    private IReadOnlyList<PlayerStuffConfig>? PiecesOf(PlayerStuffData item) =>
        config.Equipment.Lists.FirstOrDefault(list => list.StuffType == item.stuffType)?.Configs;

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
        weapon.stage = Math.Clamp(weapon.stage, 0, LastWeaponStage);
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
