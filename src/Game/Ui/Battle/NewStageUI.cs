using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Level;
using Zorvel.Services;
using Zorvel.Services.Audio;

namespace Zorvel.Ui.Battle;

/// <summary>Calls out each new stage but the first.</summary>
public sealed class NewStageUI : UiComponent
{
    public const string Clip = "new stage";

    [Inject] private readonly LevelProgressService _levelProgressService = null!;
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly IAudioService _audioService = null!;

    private int? _curtain;

    public required Canvas Canvas { get; init; }

    public required ClipPlayer Anim { get; init; }

    public required Label StageText { get; init; }

    /// <summary>Under the title, in place of the number in it, while a curtain hides the battle.</summary>
    public required Label BigNumber { get; init; }

    /// <summary>The next title stands over the curtain that has this order.</summary>
    public void SetNextStyleForCurtain(int sortingOrder) => _curtain = sortingOrder;

    protected override void OnCreate() => _levelProgressService.OnNewStageStarted += ShowUI;

    protected override void OnDestroy() => _levelProgressService.OnNewStageStarted -= ShowUI;

    private void ShowUI(int stage)
    {
        if (stage == 0 || stage > _levelProgressService.LastStageIndex)
            return;
        var word = _localization.Localize(Localization.MainUI.STAGE);
        StageText.Text = _curtain != null ? word : $"{word} {stage + 1}";
        BigNumber.Text = _curtain != null ? $"{stage + 1}" : "";
        // The coins of the fallen nest fly behind it.
        Canvas.Order = (_curtain ?? (int)PanelLayer.Flights) + 1;
        _curtain = null;
        Anim.Play(Clip);
        _audioService.PlaySound(UISoundType.StageStart);
    }
}
