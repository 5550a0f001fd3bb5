/*
 * Fixed texts that name coin expenses, one for each kind of tower purchase; SoftOutcome adds
 * "_boss" to its place in boss mode.
 */
namespace Zorvel.Services.Analytics;

/// <summary>What coins are spent on.</summary>
public static class SoftCurrencyOutcomePlaces
{
    public const string AddBlock = "add_block";
    public const string UpgradeBlock = "upgrade_block";
    public const string AddWeapon = "add_weapon";
    public const string UpgradeWeapon = "upgrade_weapon";
    public const string UpgradeEnergy = "upgrade_energy";
}
