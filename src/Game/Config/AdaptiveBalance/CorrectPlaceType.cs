namespace Zorvel.Config;

/// <summary>The player's doings that correct the adaptive difficulty.</summary>
public enum CorrectPlaceType
{
    Ads = 0,
    Stage = 1,
    SlotUpgrade = 2,
    WeaponUpgrade = 3,
    RarityUpgrade = 4,
    Checkpoint = 5,
}
