using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>The rewards of the boss mode.</summary>
public sealed class BossRewardsConfig
{
    public List<BossRewardEntry> CoreConfig = [];

    /// <summary>Delivered, but nothing asks for it, so no table fills it.</summary>
    public BossTutorialWeaponDetailConfig TutorialConfig = new();

    /// <summary>The rewards of a boss, or those of the first one that comes again; none if there are neither.</summary>
    /// <param name="index">Counted from 0.</param>
    public List<RewardBase>? GetReward(int index) =>
        (CoreConfig.Find(boss => boss.BossIndex == index + 1) ?? CoreConfig.Find(boss => boss.IsCycle))?.Reward;
}

/// <summary>The rewards of one boss, counted from 1, and whether bosses start over after it.</summary>
public sealed class BossRewardEntry
{
    public int BossIndex;
    public bool IsCycle;
    public List<RewardBase> Reward = [];
}

/// <summary>The weapon details given with the first boss.</summary>
public sealed class BossTutorialWeaponDetailConfig
{
    public int evoTypeCount;
    public int randomTypeCount;
}

/// <summary>Reads the bosses of the boss mode with all their rewards.</summary>
public sealed class BossRewardsConfigConverter(ISheetSource sheets) : TableConverter<BossRewardsConfig>(sheets, "Core Boss Config")
{
    private static readonly BossSheets CoreSheets = new("boss-order.csv", "1274606728", "753081703", "1388992547");

    protected override async Task<BossRewardsConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.BOSS_ID, CoreSheets.File, CoreSheets.Of(version));
        var bosses = sheet.Read(row => new BossRewardEntry { BossIndex = row.Int("BOSS_INDEX"), IsCycle = row.Bool("IS_CYCLE") });
        Join(sheet, bosses, await Part(new BossItemRewardsConverter(Sheets), version));
        Join(sheet, bosses, await Part(new BossCurrencyRewardsConverter(Sheets), version));
        Join(sheet, bosses, await Part(new BossWeaponDetailsRewardConverter(Sheets), version));
        return new BossRewardsConfig { CoreConfig = bosses };
    }

    /// <summary>The nth row belongs to the nth boss, and counts only if it says so itself.</summary>
    private static void Join(Sheet sheet, List<BossRewardEntry> bosses, List<BossRewardEntry> rows)
    {
        for (var i = 0; i < bosses.Count; i++)
        {
            if (i >= rows.Count)
                sheet.Rows[i].Fatal("BOSS_INDEX", $"boss {i + 1} has no row in one of the reward sheets");
            else if (rows[i].BossIndex == i + 1)
                bosses[i].Reward.AddRange(rows[i].Reward);
        }
    }
}

/// <summary>Reads one sort of the rewards of every boss. Each has a sheet for each version.</summary>
public abstract class BossRewardsConverter(ISheetSource sheets, string name, BossSheets versions)
    : TableConverter<List<BossRewardEntry>>(sheets, name)
{
    protected sealed override async Task<List<BossRewardEntry>> Convert(int version) =>
        (await Read(SheetConst.BOSS_ID, versions.File, versions.Of(version))).Read(row => new BossRewardEntry
        {
            BossIndex = row.Int("BOSS_INDEX"),
            Reward = [.. ReadRewards(row)],
        });

    protected abstract IEnumerable<RewardBase> ReadRewards(SheetRow row);
}

/// <summary>Reads the equipment of every boss's reward.</summary>
public sealed class BossItemRewardsConverter(ISheetSource sheets)
    : BossRewardsConverter(sheets, "Boss Item Config", new("boss-items.csv", "677561113", "172217209", "948478623"))
{
    private static readonly (string Column, PlayerStuffType Stuff)[] Kinds =
    [
        ("TOP", PlayerStuffType.TopClothes),
        ("WEAPON", PlayerStuffType.Weapon),
        ("BODY", PlayerStuffType.BodyClothes),
        ("BOOSTER", PlayerStuffType.Booster),
    ];

    protected override IEnumerable<RewardBase> ReadRewards(SheetRow row)
    {
        foreach (var (column, stuff) in Kinds)
        {
            if (row.Numbers(column) is { } rarities)
                yield return new ItemReward { StuffRewards = [.. rarities.Select(rarity => Item(stuff, rarity))] };
        }

        if (row.Range("RANDOM") is { } range)
            yield return new ItemRewardRandomRange { ItemsRange = range };
    }

    private static StuffEditorData Item(PlayerStuffType stuff, int rarity) => new() { stuffType = stuff, rarityIndex = rarity };
}

/// <summary>Reads the currencies of every boss's reward.</summary>
public sealed class BossCurrencyRewardsConverter(ISheetSource sheets)
    : BossRewardsConverter(sheets, "Boss Currency Config", new("boss-currencies.csv", "233748548", "1252480531", "865830641"))
{
    private static readonly (string Column, CurrencyType Currency)[] Currencies =
    [
        ("EVO", CurrencyType.Evolution),
        ("KEY", CurrencyType.BossKey),
        ("DUST", CurrencyType.Dust),
        ("COINS", CurrencyType.Coins),
        ("GEARS", CurrencyType.Gears),
        ("ENERGY", CurrencyType.Energy),
        ("HARD_CURRENCY", CurrencyType.HardCurrency),
        ("PLAYER_STUFF", CurrencyType.PlayerStuff),
        ("GUN_DETAILS", CurrencyType.GunDetails),
        ("FUEL", CurrencyType.Fuel),
    ];

    protected override IEnumerable<RewardBase> ReadRewards(SheetRow row) =>
        Currencies
            .Select(entry => new CurrencyReward { CurrencyType = entry.Currency, Count = row.Int(entry.Column) })
            .Where(reward => reward.Count > 0);
}

/// <summary>Reads the weapon details of every boss's reward.</summary>
public sealed class BossWeaponDetailsRewardConverter(ISheetSource sheets)
    : BossRewardsConverter(sheets, "Boss Details Config", new("boss-weapon-details.csv", "1461972453", "1010600700", "772877033"))
{
    private static readonly (string Column, WeaponType Weapon)[] Weapons =
    [
        ("SAW", WeaponType.Saw),
        ("CRYO", WeaponType.CryoFlame),
        ("LASER", WeaponType.Laser),
        ("FLAME", WeaponType.FlameThrower),
        ("PLASMA", WeaponType.PlasmaGun),
        ("ROCKET", WeaponType.Rocket),
        ("SHOCKER", WeaponType.Shocker),
        ("BOOMERANG", WeaponType.Boomerang),
        ("MACHINE_GUN", WeaponType.MachineGun),
    ];

    protected override IEnumerable<RewardBase> ReadRewards(SheetRow row)
    {
        foreach (var (column, weapon) in Weapons)
        {
            if (row.Int(column) is > 0 and var count)
                yield return new WeaponLevelingDetailsReward { weaponType = weapon, count = count };
        }

        if (row.Range("RANDOM") is { } range)
            yield return new WeaponLevelingDetailsRewardRandom { weaponLevelingDetailsRange = range };
    }
}

/// <summary>The sheets of the three versions of a table of bosses; any other version is the first.</summary>
public sealed record BossSheets(string File, string First, string Second, string Third)
{
    public string Of(int version) => version switch
    {
        2 => Second,
        3 => Third,
        _ => First,
    };
}
