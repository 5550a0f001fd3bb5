using Zorvel.Gameplay.Level;
using Zorvel.Services;

namespace Zorvel.Ui.Battle;

/// <summary>Tells the level and the stage that is being fought.</summary>
public sealed class LevelTitleUI : UiComponent
{
    [Inject] private readonly LevelProgressService _levelProgressService = null!;
    [Inject] private readonly GeneralProgressService _generalProgressService = null!;
    [Inject] private readonly ILocalization _localization = null!;

    public required Label LevelText { get; init; }

    public required Label StageText { get; init; }

    protected override void OnCreate()
    {
        _levelProgressService.OnNewStageStarted += Show;
        Show(_levelProgressService.CurrentStageIndex);
    }

    protected override void OnDestroy() => _levelProgressService.OnNewStageStarted -= Show;

    private void Show(int stage)
    {
        LevelText.Text = _localization.Localize(Localization.Level.NUMBER, _generalProgressService.LevelShowNumber);
        StageText.Text = $"{_localization.Localize(Localization.MainUI.STAGE)} {stage + 1}";
    }
}
