using Zorvel.Data;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Ui.Tutorials;

/// <summary>
/// Would lead from an evolution that is locked to the first boss, whose reward opens it. It sleeps until somebody allows it and
/// says how to get to the boss, which nothing in the game does.
/// </summary>
public sealed class EvoLvlUpWeaponTutorial(TutorialService tutorials)
{
    public bool AllowTutor { get; set; }

    public Action? GoToBossCallback { get; set; }

    public bool IsReadyForEvo(UpgradeWeaponButton button) =>
        AllowTutor && GoToBossCallback != null && button is { IsEvolutionLocked: true, IsVisibleAndInteractable: true }
        && tutorials is { IsEvoLvlUpTutorialClicked: false, IsBossPageClicked: false, IsBossModeButtonEnterClicked: false };

    public async Task TryShowTutorAfterUpgrade(UpgradeWeaponButton button, WeaponType type)
    {
        if (IsReadyForEvo(button) && tutorials.CanTeach(button.Node) && !await tutorials.Teach(new Lesson(button.Node)))
            CompleteTutorial(type);
    }

    /// <summary>In place of the button's own way to the workshop.</summary>
    public void OnClicked(WeaponType type)
    {
        CompleteTutorial(type);
        GoToBossCallback?.Invoke();
        GoToBossCallback = null;
    }

    private void CompleteTutorial(WeaponType type)
    {
        tutorials.IsEvoLvlUpTutorialClicked = true;
        (tutorials.EvoGlobalTutorialData.TriggerForBossTutor, tutorials.EvoGlobalTutorialData.WeaponTypeWithEvo) = (true, type);
    }
}
