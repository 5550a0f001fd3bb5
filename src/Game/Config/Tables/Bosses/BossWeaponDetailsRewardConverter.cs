/*
 * Turns one row of the boss details sheet into weapon detail rewards. The base class chooses the
 * sheet by version and gathers what ReadRewards yields for each boss, first the fixed counts by
 * weapon and then the random range.
 */
using Zorvel.Data;

namespace Zorvel.Config.Tables;

/// <summary>Reads the weapon details of every boss's reward.</summary>
public sealed class BossWeaponDetailsRewardConverter(ISheetSource sheets)
    : BossRewardsConverter(sheets, "Boss Details Config", new("1461972453", "1010600700", "772877033"))
{
    /// <summary>
    /// Pairs a column header with its weapon. A header may differ from the enum's name, as CRYO
    /// does from CryoFlame, so a renamed column has to be changed here.
    /// </summary>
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
            // Zero or a negative count gives no reward, so the list holds only weapons with
            // something to hand out. A 5 under SAW gives one reward of 5 Saw details.
            if (row.Int(column) is > 0 and var count)
                yield return new WeaponLevelingDetailsReward { weaponType = weapon, count = count };
        }

        // A dash or an empty cell means no random reward; otherwise the first two numbers are the
        // range, and it follows the fixed rewards.
        if (row.Range("RANDOM") is { } range)
            yield return new WeaponLevelingDetailsRewardRandom { weaponLevelingDetailsRange = range };
    }
}
