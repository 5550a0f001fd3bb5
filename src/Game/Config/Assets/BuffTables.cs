/*
 * Reads the buff table, in which one buff spreads over several rows. Read cuts the rows into
 * groups, ReadBuff takes the general facts from the first row of a group, and ReadLevel builds the
 * data of each level. What kind of data that is, and which named values it needs, depends on the
 * buff type and once on the weapon. Values finds those by name in the group's rows and reports a
 * missing or non-positive one, so the names in ReadLevel and in the table's VALUE column must
 * match.
 */
using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>Reads the buffs. Each begins with a row that names it, and has a row for each of its values.</summary>
internal static class BuffTables
{
    /// <summary>
    /// Lowest first: the data of a buff is built in this order, and reading stops at the first
    /// level left empty in the head row.
    /// </summary>
    private static readonly string[] Levels = ["LEVEL_1", "LEVEL_2", "LEVEL_3"];

    public static BuffConfigsList Read(ITableFiles files)
    {
        var buffs = new List<List<SheetRow>>();
        foreach (var row in files.Open("tower/buffs.csv").Rows)
        {
            // A filled BUFF cell opens a new group and an empty one continues the last. The very
            // first row opens a group in either case, so that there is a last group to add to.
            if (buffs.Count == 0 || row.Text("BUFF") != "")
                buffs.Add([]);
            buffs[^1].Add(row);
        }
        return new(buffs.ConvertAll(ReadBuff));
    }

    private static BuffConfig ReadBuff(List<SheetRow> rows)
    {
        // The head row also takes part in the search for values, so it can hold one itself. Its
        // level cells decide how many levels the buff has: with LEVEL_1 and LEVEL_2 filled and
        // LEVEL_3 empty, BuffData gets two entries.
        var head = rows[0];
        var (weapon, buff) = (head.Word("WEAPON", WeaponWords.All), head.Member<BuffType>("BUFF"));
        return new BuffConfig
        {
            WeaponType = weapon,
            BuffType = buff,
            Icon = $"buffs/{head.Text("ICON")}",
            Description = head.Text("TEXT"),
            ShowValuePerLevelInDescriptionWithoutFormat = head.Bool("SHOWS_FACTOR"),
            AffectedByGlobalLeveling = head.Bool("SHOWS_BONUS"),
            BuffData = [.. LevelsOf(head).Select(level => ReadLevel(weapon, buff, new Values(rows, level)))],
        };
    }

    /// <summary>Some buffs end early, but none before its first level.</summary>
    private static IEnumerable<string> LevelsOf(SheetRow head) => Levels.TakeWhile(level => level == Levels[0] || head.Text(level) != "");

    /// <summary>
    /// The arm for addBullet with a weapon test must stand before the plain one: a Rocket falls
    /// through to a chance and a count, while other weapons get a count and damage. A buff type
    /// without an arm of its own ends in the last one and needs a row named Factor.
    /// </summary>
    private static BuffData ReadLevel(WeaponType weapon, BuffType buff, Values values) => buff switch
    {
        BuffType.addSawBooster or BuffType.addBoomerangBooster or BuffType.addShockerBooster =>
            new ExtraBulletBuffData(values.Int("Count"), values.Int("DamagePercents")),
        BuffType.plasmaGunAddBooster => new ExtraBulletBuffData(values.Int("Count"), ExtraBulletDamagePercents: 100),
        BuffType.addBullet when weapon != WeaponType.Rocket => new MachineGunExtraBulletData(values.Int("Count"), values["Damage"]),
        BuffType.addBullet or BuffType.PlasmaGunAdditionalRandomBullet => new AdditionalChanceBuffData(values["Chance"], values.Int("Count")),
        BuffType.spawnNewRocketsAfterHit => new NewRocketsAfterHitBuffData(values.Int("Count"), values["Damage"]),
        BuffType.SawStun or BuffType.shockerStun or BuffType.PlasmaGunStun =>
            new StunBuffData(values["Chance"], values["BoosterChance"], values["Seconds"]),
        BuffType.boomerangStun => new BoomerangStunBuffData(values["Chance"], values["BoosterChance"], values["Seconds"]),
        BuffType.cryoFlameTotalFreeze => new CryoFlameTotalFreezeData(values["Chance"], values["Seconds"], values.Text("ShownChance")),
        BuffType.cryoFlameSlow => new CryoFlameSlowData(values["Speed"]),
        BuffType.PlasmaGunSlow => new PlasmaGunSlowBuffData(values["Speed"], values["BoosterSpeed"]),
        BuffType.enemyPush => new PushData(values["Chance"], values["Impulse"]),
        BuffType.burningEffect => new FlameThrowerBurningData(values["Damage"], values["Seconds"], values["Interval"]),
        BuffType.laserAdditionalBullet => new LaserAdditionalBulletBuffData(values.Int("Count"), values["Damage"]),
        BuffType.laserExplosionAfterDeath or BuffType.PlasmaGunExplosion =>
            new LaserExplosionData(values["Radius"], values["HealthPart"], values["Chance"]),
        _ => new SingleValueBuffData(values["Factor"]),
    };

    /// <summary>The values of one buff at one level, by their names.</summary>
    private sealed class Values(List<SheetRow> rows, string level)
    {
        public float this[string name] => Row(name).Float(level);

        public int Int(string name) => Row(name).Int(level);

        /// <summary>
        /// This too goes through Row, so the cell must also read as a number above 0, although its
        /// text is what is returned.
        /// </summary>
        public string Text(string name) => Row(name).Text(level);

        private SheetRow Row(string name)
        {
            var row = rows.Find(row => row.Text("VALUE") == name);
            if (row == null)
                rows[0].Fatal("VALUE", $"BuffTables wants a row for {name} here");
            else if (row.Float(level) <= 0)
                row.Fatal(level, $"{name} must be above 0");
            // The head row stands in for a missing one, so that the method has a row to return on
            // the path where Fatal was called.
            return row ?? rows[0];
        }
    }
}
