namespace Zorvel.Data;

/// <summary>The tutorial steps the player has been through.</summary>
public sealed class TutorialStatesData
{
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
