using Zorvel.Gameplay.Combat;
using Zorvel.Services;

namespace Zorvel.Ui.PreLevel;

/// <summary>Names the level that comes next.</summary>
public sealed class LevelNumberUI : UiComponent
{
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly GeneralProgressService _generalProgressService = null!;

    public Label? LvlNameText { get; init; }

    public Label? NumText { get; init; }

    /// <param name="levelName">The key of its text.</param>
    public void Initialize(string levelName)
    {
        var number = _generalProgressService.LevelShowNumber;
        if (LvlNameText != null)
            LvlNameText.Text = $"{number}.{_localization.Localize(levelName)}";
        if (NumText != null)
            NumText.Text = GameplayTools.CalculateDifficultView(number, _localization.Localize(Localization.MainUI.DIFFICULTY));
    }
}
