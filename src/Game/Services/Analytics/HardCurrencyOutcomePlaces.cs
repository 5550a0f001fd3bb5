/*
 * Fixed texts that name gem expenses; HardOutcome sends its place unchanged, and only for amounts
 * above zero.
 */
namespace Zorvel.Services.Analytics;

/// <summary>What gems are spent on.</summary>
public static class HardCurrencyOutcomePlaces
{
    public const string PortalRoll = "portal_roll";
    public const string BackpackUpgrade = "backpack_upgrade";
    public const string GlobalLevelingUpgrade = "global_levling_upgrade";
}
