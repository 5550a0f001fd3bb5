/*
 * Keeps one independent flag per tutorial step, beside the enum that numbers the narrator's lines.
 * Nothing here ties a flag to an enum member or enforces an order among the flags, so callers must
 * test and set each one themselves.
 */
namespace Zorvel.Data;

/// <summary>The tutorial steps the player has been through.</summary>
public sealed class TutorialStatesData
{
    /// <summary>
    /// A new object starts with this and the flags below false, so a player without stored progress
    /// counts as having passed none of the steps.
    /// </summary>
    public bool isBlockWasDragged;
    public bool isPlayerBoosterClicked;
    public bool isWeaponBoosterClicked;
    public bool isBuyBlockClicked;
    public bool isBuyWeaponClicked;
    public bool isUpgradeEnergyClicked;
    public bool isPlayerStuffClicked;
    public bool isInventoryPageClicked;
    public bool isUpgradeAllPlayerStuffClicked;
    public bool isWeaponsEvoPageClicked;
    public bool isBoosterUpgradeClicked;
    public bool isBossPageClicked;
    public bool isGiveKeyForBoss;
    public bool isBossModeButtonEnterClicked;
    public bool isSlotLevelUpClicked;
    public bool isWeaponEvoUpgradeClicked;
    public bool isFirstInventoryTutorialPassed;
    public bool isSecondInventoryTutorialPassed;
    public bool isPortalTutorialPassed;
    public bool is2ndLevelTutorialPassed;
    public bool isTutorAfterBossPassed;
    public bool isBackpackTutorialCompleted;
    public bool isDailyQuestTutorialCompleted;
    public bool isGameBoostTutorialCompleted;
    public bool isEvoLvlUpTutorialClicked;
    public bool isWelcomeTutorialPassed;
    public bool isEnemyTowerPassed;
}

/// <summary>What the narrator can say.</summary>
public enum TutorialState
{
    /// <summary>
    /// Zero is the default of an enum, so a field of this type that was never set reads as None and
    /// not as Welcome.
    /// </summary>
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
