/*
 * Checks seven sections of the loaded state against the config tables and changes their models in
 * place. Values below their range are simply corrected, while levels, stages and rarities above
 * it, and unplayable kits, go through Replace, which leaves the stored value with Leftovers. Each
 * section is serialized before and after its step, and goes to SaveMended only if the two differ.
 * The sections must hold their loaded data before MendAll is called.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Progress.Local;

/// <summary>
/// Brings saved values with which no level could be built back among those that the game's tables know. Those beyond the tables stem
/// from a newer version: they are no damage, and are written back.
/// </summary>
public sealed class SaveMender(
    LocalSaveService localSaveService, ConfigAssets config, IBlocksProgress blocksProgress, IWeaponProgress weaponProgress,
    IBattleProgress battleProgress, IBossProgress bossProgress, IHeroProgress heroProgress, ICurrencyProgress currencyProgress,
    IDailyQuestProgress questProgress, IConfigService tables)
{
    /// <summary>
    /// Inclusive: a stage may be 0 to 5.
    /// </summary>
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
        // A serialized snapshot, since the step changes the model itself and a kept reference
        // would change with it.
        var before = Written(section.GetData());
        mend();
        if (!JToken.DeepEquals(Written(section.GetData()), before))
            localSaveService.SaveMended(section);
    }

    private static JToken Written(object value) => JToken.FromObject(value, JsonSerializer.Create(SerializationSettings.Settings));

    /// <summary>Plays with this value, and writes the old one until the game changes it.</summary>
    private static void Replace<T>(object record, string member, ref T value, T playable)
    {
        // Has to be read before the assignment. Keep comes after it, because it notes the member's
        // current value as the known one and writes the stored one only while the two match.
        var stored = Written(record)[member]!;
        value = playable;
        Leftovers.Keeper.Keep(record, member, stored);
    }

    private static void Limit(object record, string member, ref int value, int last)
    {
        // With a last of 5, -2 becomes 0 for good, while 7 is played as 5 and stays noted as 7.
        value = Math.Max(value, 0);
        if (value > last)
            Replace(record, member, ref value, last);
    }

    private void MendLevelNumber()
    {
        var battle = battleProgress.Model;
        // The shown number is at least one above the index: index 4 with number 2 gives 5, and a
        // negative index gives at least 1.
        battle.LevelShowNumber = Math.Max(battle.LevelShowNumber, Math.Max(battle.LevelIndex, 0) + 1);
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
        // -7 becomes 0, but -1 stays.
        if (amount < -1)
            amount = 0;
    }

    /// <summary>Quests that pay nothing the game knows are dealt anew; which one of them is the current one stays.</summary>
    private void MendQuests()
    {
        var payments = tables.DailyQuestsConfig.Data.Select(static row => row.CurrencyType).ToHashSet();
        // One unknown payment is enough to empty the whole list.
        if (questProgress.Model.ActiveQuests.Exists(quest => !payments.Contains(quest.CurrencyType)))
            questProgress.Model.ActiveQuests = [];
    }

    private void MendEquipment()
    {
        // Items without a list in the config go first, so PiecesOf cannot be null in the loop
        // below.
        heroProgress.Model.Stuff.RemoveAll(item => PiecesOf(item) == null);
        foreach (var item in heroProgress.Model.Stuff)
            Limit(item, nameof(item.rarityIndex), ref item.rarityIndex, PiecesOf(item)!.Count - 1);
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
                // The place in the list decides, whatever order was stored.
                block.orderInTower = order;
                Limit(block, nameof(block.blockLvl), ref block.blockLvl, config.Tower.Blocks.Count - 1);
                block.cost = Math.Max(block.cost, 0);
                if (block.weaponData is { weaponType: not WeaponType.None } weapon)
                    MendWeapon(weapon);
            }
        }
    }

    private void MendWeapon(WeaponData weapon)
    {
        Limit(weapon, nameof(weapon.level), ref weapon.level, config.Weapons.LastLevelByType(weapon.weaponType));
        Limit(weapon, nameof(weapon.stage), ref weapon.stage, LastWeaponStage);
    }

    /// <summary>A kit that is empty is dealt anew.</summary>
    private void MendWeapons()
    {
        weaponProgress.Model.Leveling.RemoveAll(static setup => setup.Level < 1);
        foreach (var mode in Enum.GetValues<GameMode>())
        {
            var kit = weaponProgress.Model.CurrentKit(mode);
            // Except drops None and repeats alike, so two equal weapons and a third leave 2, not
            // 3. The count is checked as well, since four entries with one repeat would still
            // leave 3.
            if (kit.currentKit is [_, ..] && (kit.currentKit.Count != KitSize || kit.currentKit.Except([WeaponType.None]).Count() != KitSize))
                Replace(kit, nameof(kit.currentKit), ref kit.currentKit, []);
        }
    }
}
