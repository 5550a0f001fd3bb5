/*
 * Builds equipment from the config lists, the slot levels and weighted chance tables. A random
 * piece takes one path: its kind is drawn or given, GetStuff draws the rarity from a table, and
 * CreateStuff fills in the data. The starting pieces are added to the hero's progress here, while
 * the other methods return what they make and leave storing it to the caller.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Logging;
using Zorvel.Progress;
using Zorvel.Services;

namespace Zorvel.Gameplay.Equipment;

/// <summary>Makes pieces of hero equipment, by description or by lot. Only the first ones reach the hero by themselves.</summary>
public sealed class PlayerStuffGiveOutService(
    LootBoxChancesConfig chances,
    AllPlayerStuffConfigLists equipment,
    IHeroProgress heroProgress,
    LootBoxProgressService portals,
    IConfigService config)
{
    private const int GreatRarity = (int)ItemRarity.Great;

    /// <summary>The rarities that the player's portal level gives.</summary>
    public LevelChanceData ActiveTable =>
        chances.LevelChancesList.FirstOrDefault(table => table.Level == portals.ActualData.Level)
        ?? chances.LevelChancesList[0];

    /// <summary>Dresses a new hero, and one whose damaged save has lost what he wore: he could put on nothing in its place.</summary>
    public void CreateStartStuffIfEmpty()
    {
        // The filter runs lazily, so each kind is checked just before its own piece is added.
        foreach (var kind in equipment.Lists.Where(kind => heroProgress.GetAppliedSingleStuff(kind.StuffType) == null))
            heroProgress.AddStuff(CreateStuff(kind.StuffType, 0, true), heroProgress.Model.AnyStuffWasGet);
    }

    /// <summary>
    /// The level is that of the hero's slot for this kind, so a new piece starts as strong as the
    /// slot allows.
    /// </summary>
    public PlayerStuffData CreateStuff(PlayerStuffType type, int rarityIndex, bool isApplied) => new()
    {
        Config = ConfigOf(type, rarityIndex),
        RarityEffectParamConfigConfig = config.WeaponRarityEffectParamConfig,
        isApplied = isApplied,
        stuffType = type,
        levelNum = heroProgress.GetSlotLevel(type),
        rarityIndex = rarityIndex,
    };

    public List<PlayerStuffData> GetRandomStuff(int count)
    {
        // Read once, so that all pieces of a batch are drawn from the same table.
        var table = ActiveTable;
        return Repeat(count, () => GetRandomStuff(table));
    }

    public PlayerStuffData GetRandomStuff(LevelChanceData table) => GetStuff(table, RandomKind());

    /// <summary>The guaranteed find of the first portal.</summary>
    public PlayerStuffData GiveGreenStuff() => CreateStuff(RandomKind(), GreatRarity, false);

    public List<PlayerStuffData> GiveOutRewardStuff(List<StuffEditorData> rewards) =>
        [.. rewards.Select(reward => CreateStuff(reward.stuffType, reward.rarityIndex, false))];

    public List<PlayerStuffData> GiveOutRewardStuff(ItemRewardWithCount reward)
    {
        var table = ActiveTable;
        // Each entry draws its own count from its range, then a separate rarity for each piece;
        // the kind is fixed by the entry.
        return [.. reward.StuffRewards.SelectMany(entry =>
            Repeat(RandomExtensions.GetRandom(entry.Count.X, entry.Count.Y), () => GetStuff(table, entry.stuffType)))];
    }

    /// <summary>Weapon details by threshold.</summary>
    public WeaponLevelingDetailsReward GetRandomDetails(LootBoxChancesConfig table)
    {
        var draw = RandomExtensions.GetRandom(0f, 100f);
        // The first threshold above the draw wins, so the entries must stand in ascending order:
        // with 50, 80 and 100, a draw of 60 takes the second. If none is above it, the last entry
        // is taken.
        var entry = table.WeaponDetailsChances.FirstOrDefault(chance => draw < chance.Chance) ?? table.WeaponDetailsChances[^1];
        return new() { weaponType = entry.WeaponType, count = RandomExtensions.GetRandom(entry.Range.X, entry.Range.Y) };
    }

    /// <summary>Draws the rarity by its weight.</summary>
    private PlayerStuffData GetStuff(LevelChanceData table, PlayerStuffType type)
    {
        // A weight of 0 must go, or a draw of exactly 0 could pick it. If nothing remains, the
        // loop below is skipped and the rarity becomes None.
        var possible = table.Chances.FindAll(chance => chance.DropChance > 0);
        // With weights 70, 25 and 5, a draw of 80 leaves 10 after the first and -15 after the
        // second, so the second rarity is chosen.
        var left = RandomExtensions.GetRandom(0, possible.Sum(chance => chance.DropChance));
        foreach (var chance in possible)
        {
            left -= chance.DropChance;
            if (left <= 0)
                return CreateStuff(type, (int)chance.Rarity, false);
        }
        // Rounding may leave a crumb of the last weight.
        return CreateStuff(type, (int)(possible.LastOrDefault()?.Rarity ?? ItemRarity.None), false);
    }

    private PlayerStuffConfig ConfigOf(PlayerStuffType type, int rarityIndex)
    {
        var configs = equipment.Lists.First(list => list.StuffType == type).Configs;
        // A rarity past the end is logged and gets the last config, while the piece made by
        // CreateStuff keeps the index that was asked for.
        if (rarityIndex < configs.Count)
            return configs[rarityIndex];
        Log.PlayerStuff.Error("Index of range: => {0} | {1}", rarityIndex, configs.Count);
        return configs[^1];
    }

    /// <summary>
    /// The cast needs the kinds between these two to be numbered without gaps.
    /// </summary>
    private static PlayerStuffType RandomKind() =>
        (PlayerStuffType)RandomExtensions.GetRandom((int)PlayerStuffType.Weapon, (int)PlayerStuffType.BodyClothes);

    /// <summary>
    /// A negative count gives an empty list, where Enumerable.Range would throw.
    /// </summary>
    private static List<PlayerStuffData> Repeat(int count, Func<PlayerStuffData> make) =>
        [.. Enumerable.Range(0, Math.Max(count, 0)).Select(_ => make())];
}
