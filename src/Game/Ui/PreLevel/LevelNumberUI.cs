using Zorvel.Gameplay.Combat;
using Zorvel.Modes;
using Zorvel.Services;

namespace Zorvel.Ui.PreLevel;

/// <summary>Names the level that comes next.</summary>
public sealed class LevelNumberUI : UiComponent
{
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly IZorvelRuntimeService _zorvelRuntimeService = null!;
    [Inject] private readonly GeneralProgressService _generalProgressService = null!;

    public Label? LvlNameText { get; init; }

    public Label? NumText { get; init; }

    public void Initialize()
    {
        var number = _generalProgressService.LevelShowNumber;
        if (LvlNameText != null)
            LvlNameText.Text = $"{number}.{_localization.Localize(_zorvelRuntimeService.RoadmapLevelConfig?.LocalizedName ?? "")}";
        if (NumText != null)
            NumText.Text = GameplayTools.CalculateDifficultView(number, _localization.Localize(Localization.MainUI.DIFFICULTY));
    }
}
