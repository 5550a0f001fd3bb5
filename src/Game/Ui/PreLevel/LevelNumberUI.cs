using Zorvel.Services;

namespace Zorvel.Ui.PreLevel;

/// <summary>Names the level that comes next.</summary>
public sealed class LevelNumberUI : UiComponent
{
    private const int LevelsPerDifficulty = 10;

    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly GeneralProgressService _generalProgressService = null!;

    public Label? LvlNameText { get; init; }

    public Label? NumText { get; init; }

    /// <param name="levelName">The key of its text.</param>
    public void Initialize(string levelName)
    {
        var number = _generalProgressService.LevelShowNumber;
        if (LvlNameText != null)
            LvlNameText.Text = WriteName(number, _localization.Localize(levelName));
        if (NumText != null)
            NumText.Text = CalculateDifficultView(number, _localization.Localize(Localization.MainUI.DIFFICULTY));
    }

    /// <summary>The number never stands on a line of its own.</summary>
    public static string WriteName(int levelShowNumber, string name) => $"{levelShowNumber}.\u00A0{name}";

    /// <summary>Level 23 of the difficulty "City" is "City 3.3".</summary>
    public static string CalculateDifficultView(int levelShowNumber, string difficulty) =>
        $"{difficulty} {levelShowNumber / LevelsPerDifficulty + 1}.{levelShowNumber % LevelsPerDifficulty}";
}
