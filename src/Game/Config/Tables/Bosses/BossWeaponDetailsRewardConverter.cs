using Zorvel.Data;

namespace Zorvel.Config.Tables;

/// <summary>Reads the weapon details of every boss's reward.</summary>
public sealed class BossWeaponDetailsRewardConverter(ISheetSource sheets)
    : TableConverter<BossWeaponDetailsRewardsConfig>(sheets, "Boss Details Config")
{
    private const string FIRST_DEVELOPMENT_SHEET = "1461972453";
    private const string SECOND_DEVELOPMENT_SHEET = "1010600700";
    private const string THIRD_DEVELOPMENT_SHEET = "772877033";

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

    protected override async Task<BossWeaponDetailsRewardsConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.BOSS_ID, version switch
        {
            2 => SECOND_DEVELOPMENT_SHEET,
            3 => THIRD_DEVELOPMENT_SHEET,
            _ => FIRST_DEVELOPMENT_SHEET,
        });
        return new BossWeaponDetailsRewardsConfig
        {
            Rewards = sheet.Read(row => new BossWeaponDetailsRewards
            {
                BossIndex = row.Int("BOSS_INDEX"),
                Reward = [.. ReadRewards(row)],
            }),
        };
    }

    private static IEnumerable<RewardBase> ReadRewards(SheetRow row)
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
