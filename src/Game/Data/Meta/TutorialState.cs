/*
 * Numbers the narrator's lines explicitly; related names need not be neighbours, since Welcome2 is
 * 2 but Welcome3 is 18, so no successor follows from adding one.
 */
namespace Zorvel.Data;

/// <summary>What the narrator can say.</summary>
public enum TutorialState
{
    None = 0,
    Welcome = 1,
    Welcome2 = 2,
    BuyBlock = 3,
    UpgradeEnergy = 4,
    WeaponBuy = 5,
    EnemyTower = 6,
    Shotgun = 7,
    BlocksDrag = 8,
    DailyQuest = 9,
    EvoWeapon = 10,
    InventoryToolbarClick = 11,
    InventorySell = 12,
    LvlWon = 13,
    BackpackToolbarClick = 14,
    PortalClick = 15,
    BossPlayClick = 16,
    GlobalWeaponClick = 17,
    Welcome3 = 18,
    InventoryItemClick = 19,
    GlobalWeaponClick2 = 20,
}
