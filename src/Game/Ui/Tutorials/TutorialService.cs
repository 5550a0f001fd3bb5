using Zorvel.Data;
using Zorvel.Progress;

namespace Zorvel.Ui.Tutorials;

/// <summary>Knows which lessons the player has behind him. A flag is saved as soon as it is set.</summary>
public sealed class TutorialService(ITutorialProgress progress)
{
    public EvoGlobalWeaponTutorialData EvoGlobalTutorialData { get; } = new();

    public bool IsBlockWasDragged
    {
        get => States.isBlockWasDragged;
        set => Save(out States.isBlockWasDragged, value);
    }

    public bool IsBossModeButtonEnterClicked
    {
        get => States.isBossModeButtonEnterClicked;
        set => Save(out States.isBossModeButtonEnterClicked, value);
    }

    public bool IsPlayerBoosterClicked
    {
        get => States.isPlayerBoosterClicked;
        set => Save(out States.isPlayerBoosterClicked, value);
    }

    public bool IsWeaponBoosterClicked
    {
        get => States.isWeaponBoosterClicked;
        set => Save(out States.isWeaponBoosterClicked, value);
    }

    public bool IsDailyQuestTutorialCompleted
    {
        get => States.isDailyQuestTutorialCompleted;
        set => Save(out States.isDailyQuestTutorialCompleted, value);
    }

    private TutorialStatesData States => progress.Model.States;

    private void Save(out bool flag, bool value)
    {
        flag = value;
        progress.SaveData(true);
    }
}
