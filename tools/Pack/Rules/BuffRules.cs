/*
 * Checks the buff cards of the tower, one BuffRules object for each buff together with the row it
 * came from. The static Check pairs buffs with rows, reports repeated ones, runs CheckOne on each,
 * and last counts whether each weapon kind has enough buffs. CheckOne tests the carrier, icon and
 * levels, then hands over to CheckText, CheckBonus and, for booster prices, CheckPrices. These all
 * report through Complain, which fills in the table and the row.
 */
using Zorvel.Config;
using Zorvel.Data;
using static Zorvel.Data.WeaponType;

namespace Zorvel.Pack.Rules;

/// <summary>Every card must do something, and say what.</summary>
internal sealed class BuffRules(Configs configs, Complaints complaints, BuffConfig buff, int row)
{
    private const string Buffs = "tower/buffs.csv";

    /// <summary>So that a reroll can replace both cards, even after a buff has reached its last level.</summary>
    private const int LeastOfKind = 5;

    /// <summary>With the first one they fly in a fan of three.</summary>
    private const int MostExtraShells = 2;

    /// <summary>The kinds that have what a buff works on. Buffs that are not named here work on all.</summary>
    private static readonly Dictionary<BuffType, WeaponType[]> Carriers = new()
    {
        [BuffType.none] = [],
        [BuffType.health] = [],
        [BuffType.attackCooldown] = [FlameThrower, CryoFlame, Laser, MachineGun, Rocket, PlasmaGun],
        [BuffType.attackDuration] = [FlameThrower, CryoFlame, Laser, MachineGun, PlasmaGun],
        [BuffType.attackRadius] = [FlameThrower, CryoFlame, Rocket],
        [BuffType.addBullet] = [MachineGun, Rocket, PlasmaGun],
        [BuffType.addSawBooster] = [Saw],
        [BuffType.SawStun] = [Saw],
        [BuffType.addBoomerangBooster] = [Boomerang],
        [BuffType.boomerangStun] = [Boomerang],
        [BuffType.addShockerBooster] = [Shocker],
        [BuffType.shockerStun] = [Shocker],
        [BuffType.laserAdditionalBullet] = [Laser],
        [BuffType.spawnNewRocketsAfterHit] = [Rocket],
        [BuffType.plasmaGunAddBooster] = [PlasmaGun],
        [BuffType.PlasmaGunStun] = [PlasmaGun],
        [BuffType.PlasmaGunSlow] = [PlasmaGun],
        [BuffType.PlasmaGunAdditionalRandomBullet] = [PlasmaGun],
    };

    public static void Check(Configs configs, Complaints complaints)
    {
        var assets = configs.Get<ConfigAssets>();
        // Rows with an empty BUFF cell are dropped but the others keep their numbers: the cells
        // "a", "", "b" give the rows 0 and 2. Zip below then pairs the buffs with these rows by
        // place, so both must have the same order.
        var rows = complaints.Texts(Buffs, "BUFF").Index().Where(cell => cell.Item != "").Select(cell => cell.Index);
        var seen = new HashSet<string>();
        foreach (var (buff, row) in assets.Buffs.Buffs.Zip(rows))
        {
            if (!seen.Add(buff.ID))
                complaints.Cell(Buffs, row, "BUFF", $"{buff.WeaponType} has {buff.BuffType} twice");
            new BuffRules(configs, complaints, buff, row).CheckOne();
        }

        foreach (var kind in assets.Weapons.WeaponConfigs.Select(weapon => weapon.WeaponType))
        {
            // The buffs are counted for the weapon kinds in WeaponConfigs, so a kind without a
            // single buff is found as well.
            if (assets.Buffs.Buffs.Count(buff => buff.WeaponType == kind) < LeastOfKind)
                complaints.Table(Buffs, $"{kind} needs at least {LeastOfKind} buffs");
        }
    }

    private void CheckOne()
    {
        // A buff type without an entry in Carriers passes for each weapon, while the empty lists
        // of none and health make them fail for each weapon.
        if (Carriers.TryGetValue(buff.BuffType, out var kinds) && !kinds.Contains(buff.WeaponType))
            Complain("BUFF", $"{buff.BuffType} does nothing for {buff.WeaponType}");
        if (!complaints.Content.HasDrawing(buff.Icon))
            Complain("ICON", $"there is no drawing {buff.Icon}");
        // Levels count from 0 here but their columns from 1, so when level 1 equals level 0 the
        // complaint lands on LEVEL_2. The loop starts at 1 because the first level has none before
        // it.
        for (var level = 1; level <= buff.MaxLvlIndex; level++)
        {
            if (buff.GetBuffData(level) == buff.GetBuffData(level - 1))
                Complain($"LEVEL_{level + 1}", "this level changes nothing");
        }
        // Looks at the last level alone. Two extra shells with the first one make the fan of
        // three, so a Value of 3 is reported.
        if (buff.BuffType == BuffType.plasmaGunAddBooster && buff.BuffData[^1] is ExtraBulletBuffData { Value: > MostExtraShells })
            Complain($"LEVEL_{buff.BuffData.Count}", $"the booster fires at most {MostExtraShells} extra shells");
        CheckText();
        CheckBonus();
        if (buff.BuffType == BuffType.boosterPrice)
            CheckPrices();
    }

    private void CheckText()
    {
        // A text is a line of the form "key = text". The " = " belongs to the search, so that a
        // key which merely begins another key does not match. If the file cannot be read, the buff
        // is reported as having no text.
        var text = complaints.Content.Read("Texts/English.txt")?.Split('\n').FirstOrDefault(line => line.StartsWith($"{buff.Description} = ", StringComparison.Ordinal));
        if (text == null)
        {
            Complain("TEXT", $"there is no text {buff.Description}");
            return;
        }
        try
        {
            // The formatted text is thrown away; the call is made for the FormatException that a
            // place without a value raises.
            buff.GetBuffData(0).Format(text, formatValue: false);
        }
        catch (FormatException)
        {
            Complain("TEXT", "the text has a place for a value that the buff lacks");
        }
    }

    /// <summary>What the levels of the weapon kind add to the buff.</summary>
    private void CheckBonus()
    {
        // The highest gain any weapon level gives to this buff type. It is 0 when the weapon has
        // no leveling data or no gain of this type.
        var bonus = (configs.Get<WeaponGlobalLevelingConfig>().GetWeaponLevelingData(buff.WeaponType) ?? [])
            .Select(level => level.levelGainData.buffGainData).Where(gain => gain.buffType == buff.BuffType)
            .Select(gain => gain.additionalDamageValue).DefaultIfEmpty().Max();
        // The bonus is multiplied by the number of buff levels: a bonus of 2 on a buff with 5
        // levels is passed on as 10. A null result means that this kind of data cannot be
        // improved.
        var best = buff.GetImprovedData(buff.MaxLvlIndex, bonus * buff.BuffData.Count);
        if (best == null && buff.AffectedByGlobalLeveling)
            Complain("SHOWS_BONUS", $"levels cannot improve {buff.BuffType}");
        if (bonus != 0 && !buff.AffectedByGlobalLeveling)
            Complain("SHOWS_BONUS", $"the levels of {buff.WeaponType} improve it, so its card must count them in");
        // A value can fall with improvement, so the strongest case is tested for reaching 0 or
        // less. A null best matches none of these patterns.
        if (best is SingleValueBuffData { Value: <= 0 } or CryoFlameSlowData { SpeedMultiplier: <= 0 }
            or PlasmaGunSlowBuffData { BulletSlowPercent: <= 0 } or PlasmaGunSlowBuffData { PlashSlowPercent: <= 0 })
            Complain($"LEVEL_{buff.BuffData.Count}", $"the best level of {buff.WeaponType} leaves nothing of it");
    }

    /// <summary>Energy is paid in whole units.</summary>
    private void CheckPrices()
    {
        // Without a weapon or its booster data the cost is 0, and then each level is reported as
        // free.
        float cost = configs.Get<WeaponParamConfig>().Data.Find(weapon => weapon.WeaponType == buff.WeaponType)?.BoosterData.AbilityCost ?? 0;
        var before = MathF.Round(cost);
        foreach (var (level, data) in buff.BuffData.OfType<SingleValueBuffData>().Index())
        {
            // Rounding can hide a step: with a cost of 10, the values 0.8 and 0.75 both give 8,
            // since 7.5 rounds to the even number, and the second is reported. Each price must be
            // below the one before, and the first below the full cost.
            var price = MathF.Round(cost * data.Value);
            if (price >= before || price < 1)
                Complain($"LEVEL_{level + 1}", price < 1 ? "the booster would be free" : $"the booster still costs {price}");
            before = price;
        }
    }

    private void Complain(string column, string reason) => complaints.Cell(Buffs, row, column, reason);
}
