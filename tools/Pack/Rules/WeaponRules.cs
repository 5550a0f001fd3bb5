/*
 * Checks the weapon tables against the looks, which tell the weapons, their distance and their
 * evolution templates. Check runs the evolution and leveling checks for each look, then tests both
 * kit tables and the migration table. The keys of LevelingSheets serve twice: as the list of
 * weapons that need a look, and as the way from a weapon to its sheet.
 */
using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Pack.Rules;

internal static class WeaponRules
{
    private const int StagesInEvolution = 6;
    private const string Weapons = "balance/weapon-evolutions.csv";

    /// <summary>
    /// A weapon that has a look must be listed here, or the indexer in CheckLeveling throws.
    /// </summary>
    private static readonly Dictionary<WeaponType, string> LevelingSheets = new()
    {
        [WeaponType.Saw] = "leveling-1/saw.csv",
        [WeaponType.Boomerang] = "leveling-1/boomerang.csv",
        [WeaponType.Shocker] = "leveling-1/shocker.csv",
        [WeaponType.FlameThrower] = "leveling-1/flamethrower.csv",
        [WeaponType.Laser] = "leveling-1/laser.csv",
        [WeaponType.CryoFlame] = "leveling-1/cryo-gun.csv",
        [WeaponType.MachineGun] = "leveling-1/machine-gun.csv",
        [WeaponType.Rocket] = "leveling-1/rocket.csv",
        [WeaponType.PlasmaGun] = "leveling-1/plasma-gun.csv",
    };

    public static void Check(Configs configs, Complaints complaints)
    {
        var looks = configs.Get<ConfigAssets>().Weapons;
        complaints.OneEach(
            "tower/weapon-looks.csv",
            "WEAPON",
            looks.WeaponConfigs.Select(look => look.WeaponType),
            LevelingSheets.Keys);

        var rows = configs.Get<WeaponParamConfig>().Data;
        var leveling = configs.Get<WeaponGlobalLevelingConfig>();
        foreach (var look in looks.WeaponConfigs)
        {
            CheckEvolutions(rows, look, complaints);
            // Missing data becomes an empty array, which CountUp reports as a table without rows.
            CheckLeveling(leveling.GetWeaponLevelingData(look.WeaponType) ?? [], look, complaints);
        }

        var kits = configs.Get<WeaponLevelKitConfig>();
        CheckKits("reward-level/weapon-kits.csv", kits.Kits, looks, complaints);
        CheckKits("reward-level/prepared-weapon-kits.csv", kits.PreparedKits, looks, complaints);
        CheckMigration(configs.Get<WeaponMigrationConfig>().Data, complaints);
    }

    /// <summary>Attacks are rounded, so an upgrade that adds too little would change nothing.</summary>
    private static void CheckEvolutions(List<WeaponParamConfig.WeaponData> rows, WeaponConfig look, Complaints complaints)
    {
        // Index runs before Where, so complaints point to the row in the whole table and not among
        // this weapon's rows.
        var evolutions = rows.Index().Where(row => row.Item.WeaponType == look.WeaponType).ToList();
        if (evolutions.Count != look.Templates.Count)
            complaints.Table(Weapons, $"{look.WeaponType} has {evolutions.Count} rows for {look.Templates.Count} templates in tower/weapon-looks.csv");

        // Carried over from one evolution to the next, so the first stage of an evolution must
        // beat the last stage of the one before. The start at 0 also refuses a first attack of 0.
        var attack = 0;
        foreach (var (evolution, (index, row)) in evolutions.Index())
        {
            if (row.Number != evolution + 1)
                complaints.Cell(Weapons, index, "Level", $"this is evolution {evolution + 1} of {look.WeaponType}");
            for (var stage = 0; stage < StagesInEvolution; stage++)
            {
                // With a start of 10 and a coefficient of 1.04, stage 1 gives 10.4, rounds to 10
                // and is reported; stage 2 gives 10.816, rounds to 11 and passes.
                var next = (int)MathF.Round(row.AttackConfig.StartAttackPower * MathF.Pow(row.AttackConfig.UpgradeCoef, stage));
                if (next <= attack)
                    complaints.Cell(Weapons, index, "Start_Attack_Power", $"upgrade {stage} leaves the attack at {next}");
                attack = next;
            }
        }
    }

    private static void CheckLeveling(WeaponLevelingData[] levels, WeaponConfig look, Complaints complaints)
    {
        var file = LevelingSheets[look.WeaponType];
        complaints.CountUp(file, "LEVEL", levels.Select(level => level.level), 1);
        complaints.NeverFall(file, "OPENED_EVOLUTION", levels.Select(level => (float)level.levelGainData.openedEvolution));
        // With 4 templates the last row must say 4, so that no template stays closed and none is
        // opened that does not exist.
        if (levels.LastOrDefault()?.levelGainData.openedEvolution != look.Templates.Count)
            complaints.Cell(file, levels.Length - 1, "OPENED_EVOLUTION", $"the last level must open evolution {look.Templates.Count}");
    }

    private static void CheckKits(string file, List<WeaponLevelKitData> kits, WeaponConfigList looks, Complaints complaints)
    {
        if (kits.Count == 0)
            complaints.Table(file, "at least one kit is needed");
        foreach (var (index, kit) in kits.Index())
        {
            foreach (var (place, weapon) in kit.WeaponTypes.Index())
            {
                // A weapon without a look gives null, which equals no distance and so is reported.
                var reach = looks.WeaponConfigs.FirstOrDefault(look => look.WeaponType == weapon)?.DistanceType;
                // The place in the kit is cast to the enum: the first weapon must have the
                // distance with value 0, the next the one with value 1. Renumbering the enum
                // changes the order asked of the kits.
                if (reach != (WeaponDistanceType)place)
                    complaints.Cell(file, index, $"Weapon_{place + 1}", $"a {(WeaponDistanceType)place} weapon is needed, {weapon} is {reach}");
            }
        }
    }

    private static void CheckMigration(List<WeaponMigrationData> rows, Complaints complaints)
    {
        foreach (var (index, row) in rows.Index())
        {
            if (row.Scope.Length < 2)
                complaints.Cell("balance/weapon-migration.csv", index, "SCOPE", "a first and a last number are needed");
        }
    }
}
