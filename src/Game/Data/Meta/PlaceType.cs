/*
 * Labels the sources of profile experience with explicit numbers, so reordering or inserting
 * members leaves the existing values unchanged.
 */
namespace Zorvel.Data;

/// <summary>Where profile experience comes from.</summary>
public enum PlaceType
{
    None = 0,
    Boss = 1,
    Offer = 2,
    Pack = 3,
    Daily = 4,
    Level = 5,
    Evo = 6,
    WeaponLevel = 7,
    Portal = 8,
    Stage_1 = 9,
    Stage_2 = 10,
    Stage_3 = 11,
    Stage_4 = 12,
    Stage_5 = 13,
    MigrationExp = 14,
    MigrationReward = 15,
    StarterPack = 16,
    Debug = 17,
}
