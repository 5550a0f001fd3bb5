using Zorvel.Gameplay.Level;
using Zorvel.Services;

namespace Zorvel.Ui.Battle;

/// <summary>Calls out each new stage but the first.</summary>
public sealed class NewStageUI : UiComponent
{
    public const string Clip = "new stage";

    [Inject] private readonly LevelProgressService _levelProgressService = null!;
    [Inject] private readonly ILocalization _localization = null!;

    public required ClipPlayer Anim { get; init; }

    public required Label StageText { get; init; }

    public void ShowUI(int stage)
    {
        if (stage == 0 || stage > _levelProgressService.LastStageIndex)
            return;
        StageText.Text = $"{_localization.Localize(Localization.MainUI.STAGE)} {stage + 1}";
        Anim.Play(Clip);
    }

    protected override void OnCreate() => _levelProgressService.OnNewStageStarted += ShowUI;

    protected override void OnDestroy() => _levelProgressService.OnNewStageStarted -= ShowUI;
}
