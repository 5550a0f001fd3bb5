/*
 * Holds plain mutable counters, flags and coefficients without logic; a new object has them at
 * zero or false, and its dictionary empty rather than null.
 */
namespace Zorvel.Data;

/// <summary>What the adaptive difficulty remembers about the player.</summary>
public sealed class AdaptiveBalanceData
{
    public float CommonCoef;
    public float PurchaseCoef;
    public bool IsFirstUpgrade;
    public int AdsWatchedCount;
    public int SlotUpgradeCount;
    public int WeaponUpgradeCount;
    public int RarityUpgradeCount;
    public int CheckpointUseCount;
    public int LevelsCompleteCount;
    public Dictionary<int, int> StageAttemptsCount = [];
}
