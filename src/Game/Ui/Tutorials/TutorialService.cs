using Zorvel.Data;
using Zorvel.Progress;

namespace Zorvel.Ui.Tutorials;

/// <summary>Knows which lessons the player has behind him, and gives them.</summary>
public sealed class TutorialService(ITutorialProgress progress)
{
    /// <summary>Only the classic mode has one.</summary>
    public TutorialUIPanel? Overlay { get; set; }

    public bool IsTeaching => Exists(Overlay) && Overlay.IsTeaching;

    // Lessons and hints that are behind him. A flag is saved as soon as it is set.
    public bool IsBlockWasDragged { get => States.isBlockWasDragged; set => Save(out States.isBlockWasDragged, value); }
    public bool IsPlayerBoosterClicked { get => States.isPlayerBoosterClicked; set => Save(out States.isPlayerBoosterClicked, value); }
    public bool IsWeaponBoosterClicked { get => States.isWeaponBoosterClicked; set => Save(out States.isWeaponBoosterClicked, value); }
    public bool IsBuyBlockClicked { get => States.isBuyBlockClicked; set => Save(out States.isBuyBlockClicked, value); }
    public bool IsBuyWeaponClicked { get => States.isBuyWeaponClicked; set => Save(out States.isBuyWeaponClicked, value); }
    public bool IsUpgradeEnergyClicked { get => States.isUpgradeEnergyClicked; set => Save(out States.isUpgradeEnergyClicked, value); }
    public bool IsWeaponsEvoPageClicked { get => States.isWeaponsEvoPageClicked; set => Save(out States.isWeaponsEvoPageClicked, value); }
    public bool IsBossPageClicked { get => States.isBossPageClicked; set => Save(out States.isBossPageClicked, value); }
    public bool IsBossModeButtonEnterClicked { get => States.isBossModeButtonEnterClicked; set => Save(out States.isBossModeButtonEnterClicked, value); }
    public bool IsWeaponEvoUpgradeClicked { get => States.isWeaponEvoUpgradeClicked; set => Save(out States.isWeaponEvoUpgradeClicked, value); }
    public bool IsFirstInventoryTutorialPassed { get => States.isFirstInventoryTutorialPassed; set => Save(out States.isFirstInventoryTutorialPassed, value); }
    public bool IsSecondInventoryTutorialPassed { get => States.isSecondInventoryTutorialPassed; set => Save(out States.isSecondInventoryTutorialPassed, value); }
    public bool IsPortalTutorialPassed { get => States.isPortalTutorialPassed; set => Save(out States.isPortalTutorialPassed, value); }
    public bool IsTutorAfterBossPassed { get => States.isTutorAfterBossPassed; set => Save(out States.isTutorAfterBossPassed, value); }
    public bool IsBackpackTutorialCompleted { get => States.isBackpackTutorialCompleted; set => Save(out States.isBackpackTutorialCompleted, value); }
    public bool IsDailyQuestTutorialCompleted { get => States.isDailyQuestTutorialCompleted; set => Save(out States.isDailyQuestTutorialCompleted, value); }
    public bool IsGameBoostTutorialCompleted { get => States.isGameBoostTutorialCompleted; set => Save(out States.isGameBoostTutorialCompleted, value); }
    public bool IsWelcomeTutorialPassed { get => States.isWelcomeTutorialPassed; set => Save(out States.isWelcomeTutorialPassed, value); }
    public bool IsEnemyTowerPassed { get => States.isEnemyTowerPassed; set => Save(out States.isEnemyTowerPassed, value); }

    private TutorialStatesData States => progress.Model.States;

    /// <summary>Whether a lesson about it could begin now: no other one runs, and the player could press it.</summary>
    public bool CanTeach(Node target) => Exists(Overlay) && !Overlay.IsTeaching && TutorialUIPanel.IsInteractable(target);

    /// <summary>
    /// Darkens all but the lesson's target until the player has pressed it. However it ends, nothing of it is left by then.
    /// It is cancelled when the mode ends.
    /// </summary>
    /// <returns>False if the player closed it, if its target is or went out of reach, or if another lesson runs.</returns>
    public Task<bool> Teach(Lesson lesson) => Exists(Overlay) ? Overlay.Teach(lesson) : Task.FromResult(false);

    private void Save(out bool flag, bool value)
    {
        flag = value;
        progress.SaveData(true);
    }
}
